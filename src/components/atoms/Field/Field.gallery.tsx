/*
 * Shows a field message below a checkbox, which has no message of its own.
 */
import { useId } from 'react'
import { Checkbox } from '../Checkbox/Checkbox'
import { FieldMessage } from './FieldMessage'

export const gallery = {
  title: 'Field message',
  states: {
    'For what has none of its own': () => {
      // Ties the two together: `aria-describedby` makes the error part of the box's description.
      const id = useId()
      return (
        <>
          <Checkbox inputLabel="I accept the terms of sale" aria-describedby={id} />
          <FieldMessage id={id} text="Accept the terms to order" hasError />
        </>
      )
    },
  },
}
