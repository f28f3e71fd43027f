/*
 * Shows the message with all three of its parts filled: an icon, a title and a button, handed over
 * as ready elements that `InfoMessage` stacks in that order.
 */
import { Button, ButtonLook } from '../Button/Button'
import { FaqIcon } from '../Icons/FaqIcon'
import { InfoMessage } from './InfoMessage'

export const gallery = {
  title: 'Info message',
  states: {
    'Nothing there yet': () => (
      <InfoMessage
        icon={<FaqIcon className="service_icon" />}
        title="Nobody has asked anything yet"
        button={<Button look={ButtonLook.SECONDARY}>Ask the reception</Button>}
      />
    ),
  },
}
