/*
 * Turns the allowed ways to pay into buttons, from none to two, and reports a press with whether
 * payment is on pickup.
 */
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import type { Label, TextKey } from '@/helpers/languages/types'
import type { ShownOrder } from '../../types/ShopCart'

interface SubmitOptions {
  isReady: boolean
  count: number
  /** Absent while it isn't known. */
  total: string | undefined
  /** What is being ordered. */
  sending: Pick<ShownOrder, 'paymentOnPickup'> | undefined
  canPayOnline: boolean
  canPayOnPickup: boolean
  onPress: (paymentOnPickup: boolean) => void
  label: Label<TextKey<'Shop', 'CartPage'>>
}

/** The ways to order that the site allows. */
export const getSubmitButtons = ({
  isReady,
  count,
  total = '-',
  sending,
  canPayOnline,
  canPayOnPickup,
  onPress,
  label,
}: SubmitOptions) => {
  const summary = { affix: `${count}`, suffix: total }
  // Each text depends on whether the other way exists. With both, count and total stand on "Pay
  // now" alone; a single way carries them itself.
  const ways = [
    {
      text: canPayOnPickup ? 'Pay now' : 'Checkout these items',
      paymentOnPickup: false,
      isOffered: canPayOnline,
      summary,
    },
    {
      text: canPayOnline ? 'Pay these items on pickup' : 'Submit order',
      paymentOnPickup: true,
      isOffered: canPayOnPickup,
      summary: canPayOnline ? {} : summary,
    },
  ] as const
  // A button that isn't ready only looks inactive: it still takes presses, so that onPress can say
  // what is missing. Sending disables both, but only the way in use shows as loading.
  return ways
    .filter(({ isOffered }) => isOffered)
    .map(({ text, paymentOnPickup, summary }) => (
      <Button
        key={text}
        {...summary}
        look={isReady ? undefined : ButtonLook.INACTIVE}
        loading={sending?.paymentOnPickup === paymentOnPickup}
        disabled={sending !== undefined}
        onClick={() => onPress(paymentOnPickup)}
      >
        {label(text)}
      </Button>
    ))
}
