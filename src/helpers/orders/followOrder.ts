import { type OpenOrder, type OrderIds, OrderStatus, PaymentWay } from './OpenOrder'
import { OrderOutcome } from './OrderOutcome'

const { PAYMENT_AWAITED, PLACED, DECLINED, CANCELLED, REFUSED, PAID_IN_VAIN, DRAFT } = OrderOutcome
const { UNKNOWN, UNPAID, PAID, FAILED, REPEATED, REPLACED } = OrderStatus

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

export type OrderEvent =
  | OrderOutcome
  /** The user wants its dishes once more. */
  | 'repeated'
  /** Nobody asks about it any more. */
  | 'forgotten'

/** How a cart follows an order that has left it. */
export interface CartChanges<State, Order> {
  /** Takes its dishes out. What was added since stays, and is another order. */
  takeOut: (state: State, order: Order) => State
  /** Brings them back, where they can join what is there. */
  putBack: (state: State, order: Order) => State
  /** Has the cart go on as another order, if it is still this one. */
  renew: (state: State, order: OrderIds) => State
}

interface Step {
  /** Missing where nothing can come of it any more. */
  status?: OrderStatus
  change?: keyof CartChanges<never, never>
  news?: OrderNews
}

/** What an order comes to when something is heard of it. */
export const followOrder = (
  { status, way, isLocked }: Pick<OpenOrder, 'status' | 'way' | 'isLocked'>,
  event: OrderEvent,
): Step => {
  const isRepeated = status === REPEATED || status === REPLACED
  const isInCart = status !== PAID && !isRepeated
  const isAwaited = status !== FAILED && !isRepeated
  const endCart = isInCart ? 'renew' : status === PAID ? 'putBack' : undefined
  switch (event) {
    case PLACED:
      return { change: isInCart ? 'takeOut' : undefined, news: event }
    case PAID_IN_VAIN:
      return { change: endCart, news: event }
    case REFUSED:
    case CANCELLED:
      return { change: endCart, news: isAwaited ? event : undefined }
    case DECLINED:
      // On the page that has refused the card, another one may still pay.
      return { status: FAILED, ...(isAwaited && { change: endCart, news: event }) }
    case PAYMENT_AWAITED:
      return isInCart ? { status: PAID, change: 'takeOut' } : { status }
    case DRAFT:
      // It was repeated because nobody had answered, and has never arrived.
      if (status === REPEATED && way === PaymentWay.LATER) return { status: REPLACED }
      // After a payment, "not yet" is no "no".
      if (status !== UNKNOWN || isLocked) return { status }
      return way === PaymentWay.LATER
        ? { status: FAILED, news: OrderNews.MISSING }
        : { status: UNPAID }
    case 'repeated':
      return { status: REPEATED, change: status === PAID ? 'putBack' : undefined }
    case 'forgotten':
      return {}
  }
}
