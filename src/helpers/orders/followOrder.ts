import { type OpenOrder, OrderStatus } from './OpenOrder'
import { OrderOutcome } from './OrderOutcome'

const { PAYMENT_AWAITED, PLACED, DECLINED, CANCELLED, REFUSED, PAID_IN_VAIN, DRAFT } = OrderOutcome
const { SENT, PAID, FAILED } = OrderStatus

/** What the user has to hear of an order. */
export const OrderNews = {
  PLACED,
  DECLINED,
  CANCELLED,
  REFUSED,
  PAID_IN_VAIN,
  /** It was sent, and has not arrived so far. */
  MISSING: 'missing',
} as const
export type OrderNews = (typeof OrderNews)[keyof typeof OrderNews]

interface Step<Order> {
  /** Missing where nothing can come of it any more. */
  order?: Order
  /** What it is for the cart, which goes on without it; missing while the next try is the same order. */
  ending?: OrderOutcome
  news?: OrderNews
}

/** What an order comes to when something is heard of it. */
export const followOrder = <Order extends OpenOrder>(
  order: Order,
  outcome: OrderOutcome,
): Step<Order> => {
  const hasFailed = order.status === FAILED
  const failed = { ...order, status: FAILED }
  switch (outcome) {
    case PLACED:
    case PAID_IN_VAIN:
      return { ending: outcome, news: outcome }
    case REFUSED:
    case CANCELLED:
      return { ending: outcome, news: hasFailed ? undefined : outcome }
    case DECLINED:
      return hasFailed ? { order } : { order: failed, ending: outcome, news: outcome }
    case PAYMENT_AWAITED:
      if (order.status === PAID) return { order }
      // What is paid changes no more.
      return { order: { ...order, status: PAID }, ending: outcome }
    case DRAFT:
      // After a payment, "not yet" is no "no".
      return order.status === SENT ? { order: failed, news: OrderNews.MISSING } : { order }
  }
}
