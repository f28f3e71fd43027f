/*
 * Offers one sample of the empty state, wrapped in a function, so no element exists until the
 * gallery calls it.
 */
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { ReceiptIcon } from '@/components/atoms/Icons/ReceiptIcon'
import { WidgetPlaceholder } from './WidgetPlaceholder'

/**
 * The title goes to `overTitle` as props of `Title`, not as an element.
 */
export const gallery = {
  title: 'Widget placeholder',
  states: {
    'Nothing yet': () => (
      <WidgetPlaceholder
        overTitle={{ children: 'My requests' }}
        icon={<ReceiptIcon />}
        title="You have no open requests"
        button={<Button look={ButtonLook.TERTIARY}>Report something</Button>}
      />
    ),
  },
}
