import { type OpenOrder, OrderStage } from './OpenOrder'
import { OrderOutcome } from './OrderOutcome'

const { PAYMENT_AWAITED, PLACED, DECLINED, CANCELLED, REFUSED, PAID_IN_VAIN, DRAFT } = OrderOutcome

/** What the payment page says when it leads back. It proves nothing: only the back end knows. */
export const PaymentWord = {
  COMPLETE: 'complete',
  CANCEL: 'cancel',
  ERROR: 'error',
} as const
export type PaymentWord = (typeof PaymentWord)[keyof typeof PaymentWord]

/** What the user has to hear of an order. */
export const OrderNews = {
  PLACED,
  DECLINED,
  REFUSED,
  PAID_IN_VAIN,
  /** Nobody has got it. */
  NOT_SENT: 'not_sent',
} as const
export type OrderNews = (typeof OrderNews)[keyof typeof OrderNews]

export type OrderEvent = OrderOutcome | PaymentWord | 'given_up'

interface Step<Order> {
  /** Missing where it isn't open any more. */
  order?: Order
  /** What it is instead. */
  ending?: OrderOutcome
  news?: OrderNews
}

const { SENT, PAYING, PAID, PROCESSING, UNPAID } = OrderStage

/** What an order comes to when something is heard of it. */
export const followOrder = <Order extends OpenOrder>(
  order: Order,
  event: OrderEvent,
): Step<Order> => {
  const { stage, isGivenUp } = order
  const isAwaited = stage === PAID || stage === PROCESSING
  const goTo = (next: OrderStage) => ({ order: { ...order, stage: next } })
  switch (event) {
    case PLACED:
    case PAID_IN_VAIN:
      return { ending: event, news: event }
    case REFUSED:
      return { ending: event, news: isGivenUp ? undefined : event }
    case CANCELLED:
      return isGivenUp ? { ending: event } : goTo(OrderStage.CANCELLED)
    case DRAFT:
      // It may still be on its way: the next try goes out as the same order, and is asked about first.
      if (stage === SENT && !isGivenUp) {
        return { order: { ...order, isGivenUp: true }, news: OrderNews.NOT_SENT }
      }
      // After the word of the payment page, "not yet" is no "no".
      return stage === PROCESSING ? goTo(PAYING) : { order }
    case PAYMENT_AWAITED:
      // Somebody has paid anew: a card that is refused from here on is another one.
      return {
        order: { ...order, stage: isAwaited ? stage : PROCESSING, isDeclined: undefined },
      }
    case DECLINED:
    case PaymentWord.ERROR: {
      const isKnown = stage === UNPAID || (event === DECLINED && order.isDeclined)
      if (isKnown) return { order }
      const declined = { ...order, stage: UNPAID, isGivenUp: true, isDeclined: true }
      // Whoever is about to pay again knows why.
      return { order: declined, news: order.isChecked ? undefined : DECLINED }
    }
    case PaymentWord.COMPLETE:
      return { order: { ...order, stage: PAID, isGivenUp: undefined } }
    case PaymentWord.CANCEL:
      return stage === PAYING ? goTo(UNPAID) : { order }
    case 'given_up':
      if (stage === OrderStage.CANCELLED) return { ending: CANCELLED }
      return { order: isAwaited ? order : { ...order, isGivenUp: true } }
  }
}
