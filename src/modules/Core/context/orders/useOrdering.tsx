import { useState } from 'react'
import { CheckoutNotice } from '@/helpers/orders/CheckoutNotice'
import { withTimeLimit } from '@/helpers/timers/withTimeLimit'
import { OrderAnywayAlert, type Unconfirmed } from './OrderAnywayAlert'

/** A little longer than it usually takes to learn what has become of an order. */
const secondsOfPatience = 12

/** Orders what a cart shows, and asks first where an earlier order may still go through. */
export const useOrdering = <Shown,>(
  order: (shown: Shown, isSure: boolean) => Promise<string | undefined>,
) => {
  const [sending, setSending] = useState<Shown>()
  const [asked, setAsked] = useState<{ shown: Shown; reason: Unconfirmed }>()
  const send = async (shown: Shown, isSure = false) => {
    setSending(shown)
    const leaving = order(shown, isSure).then(reason => {
      const isAsked = reason === CheckoutNotice.AWAITED || reason === CheckoutNotice.UNKNOWN
      if (isAsked) setAsked({ shown, reason })
    })
    await withTimeLimit(secondsOfPatience, leaving)
    setSending(undefined)
  }
  return {
    /** What is being ordered. */
    sending,
    order: (shown: Shown) => send(shown),
    question: asked && (
      <OrderAnywayAlert
        reason={asked.reason}
        order={() => send(asked.shown, true)}
        onDidDismiss={() => setAsked(undefined)}
      />
    ),
  }
}
