import { getNow, type World } from './world.ts'

/** What the back end calls the state of an order, in both carts. */
export type OrderStatus =
  | 'Assembled'
  | 'Draft'
  | 'Pending Payment'
  | 'RequestForPaymentSession'
  | 'Payment Processing'
  | 'Payment Error'
  | 'Cancelled By User'
  | 'Submitted'
  | 'Approved'
  | 'Preparing'
  | 'Ready For Pickup'
  | 'Delivered'
  | 'Rejected'
  | 'Refund Requested'
  | 'Refunded'
  | 'Refund Failed'

/** What the orders of both carts have. */
export interface OrderState {
  orderId: number
  trackingId: string
  /** An `OrderStatus`; sample orders have others, too. */
  status: string
  /** Online, on the page of the payment service. */
  isPaid: boolean
  /** When it was paid, or sent to be paid later. */
  placedAt?: number
  /** Until then, its payment is checked. */
  confirmedAt?: number
  /** Its payment page was opened since the last draft. */
  isOpened?: boolean
  /** The app has asked what has become of it since it was placed. */
  isTold?: boolean
  /** What was drafted; orders of the past have none. */
  request?: { menuId: number | string }
}

const drafts = ['Assembled', 'Draft']
const payable = [...drafts, 'Pending Payment', 'RequestForPaymentSession', 'Payment Error']

/** It is priced at most: no list has it. */
export const isDraft = ({ status }: OrderState) => drafts.includes(status)

export const canBePaid = ({ status, isPaid }: OrderState) => !isPaid && payable.includes(status)

/** Whether an order may be drafted anew. */
export const takesDraft = ({ payments }: World, order: OrderState) =>
  canBePaid(order) && !(payments.isLocked && (order.isOpened || !isDraft(order)))

/** Whether it is known what has become of its payment. */
export const isChecked = (world: World, { confirmedAt = 0 }: OrderState) =>
  getNow(world) >= confirmedAt

/** The status as the app is told it. */
export const tellStatus = (world: World, order: OrderState) => {
  order.isTold = order.placedAt !== undefined
  return isChecked(world, order) ? order.status : 'Payment Processing'
}

/** What happened within the last seconds, the app can't know yet. */
export const aMoment = 3000

const day = 86_400_000

const isAnswered = ({ calls }: World, { orderId }: OrderState) =>
  calls.some(({ call, status, body }) => {
    const isSubmission = call === 'POST /v1/order/submit' && status === 200
    return isSubmission && (body as { OrderId: number }).OrderId === orderId
  })

/**
 * Nobody may pay or send an order while another one is paid, or sent from the same menu, of which
 * the app has not heard: that is how people order twice.
 */
export const findUntold = (world: World, orders: OrderState[], order: OrderState) => {
  const isUntold = orders.some(other => {
    const isNear = other.isPaid || other.request?.menuId === order.request?.menuId
    const age = getNow(world) - (other.placedAt ?? 0)
    return (
      other !== order &&
      isNear &&
      age > aMoment &&
      age < day &&
      !other.isTold &&
      !isAnswered(world, other)
    )
  })
  return isUntold ? 'Another order went through, and nobody has asked about it' : undefined
}
