/*
 * Shows a tooltip in the middle of a sentence, with an icon to tap for the explanation of a price.
 */
import { InformationFilledIcon } from '../Icons/InformationFilledIcon'
import { Tooltip } from './Tooltip'

export const gallery = {
  title: 'Tooltip',
  states: {
    'Tap to read': () => (
      <p>
        Coffee and cake 3.20{' '}
        <Tooltip id="promotion" content="Every afternoon in May, 20 % less than the usual price">
          <InformationFilledIcon />
        </Tooltip>
      </p>
    ),
  },
}
