/*
 * Shows the checkbox checked, disabled and with or without a visible label. The one without takes
 * its name from `aria-label` instead.
 */
import { Checkbox } from './Checkbox'

export const gallery = {
  title: 'Checkbox',
  states: {
    'With a label': () => <Checkbox inputLabel="Tell me when the request is closed" />,
    Checked: () => <Checkbox inputLabel="Vegetarian" checked />,
    Disabled: () => (
      <>
        <Checkbox inputLabel="Breakfast" disabled />
        <Checkbox inputLabel="Lunch" disabled checked />
      </>
    ),
    'Without a label': () => <Checkbox aria-label="Lunch" />,
  },
}
