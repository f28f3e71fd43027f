/*
 * Shows the textarea empty with all its hints, over its limit, marked as valid, and disabled. The
 * note that is too long has 29 characters where 20 are allowed.
 */
import { Textarea } from './Textarea'

export const gallery = {
  title: 'Textarea',
  states: {
    Empty: () => (
      <Textarea
        label="Description"
        placeholder="What happened?"
        comment="The more you tell us, the better we can help."
        maxlength={500}
        required
      />
    ),
    'Too long': () => (
      <Textarea label="Note" value="Third floor, behind the lifts" maxlength={20} />
    ),
    Right: () => <Textarea label="Note" value="Third floor" isValid />,
    Disabled: () => <Textarea label="Note" value="Third floor" disabled />,
  },
}
