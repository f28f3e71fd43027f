import { store } from '@/helpers/store/store'
import { buildLastOrder } from '../../reducers/buildLastOrder'
import type { PlacedOrder } from '../../types/PlacedOrder'
import type { SentOrder } from '../../types/SentOrder'

const list = (dishes: { name: string; quantity: number }[] = []) =>
  dishes
    .map(({ name, quantity }) => `${quantity} ${name}`)
    .sort()
    .join()

/**
 * When the answer to its last draft got lost, an order may be of more, or less, than the device has
 * noted: where it is the cart as that is now, this is what is confirmed, and leaves the cart.
 */
export const renewSummary = (order: SentOrder, placed: PlacedOrder) => {
  const { cart, draft } = store.getState().Order ?? {}
  const dishes = list(placed.orderItems)
  const isCart =
    cart?.submissionTrackingId === order.trackingId && dishes === list(cart.menuPortionItems)
  if (!isCart || !draft || dishes === list(order.summary?.orderItems)) return
  const { totalAmount: total = draft.total, subTotal: subtotal = draft.subtotal } = placed
  const summary = buildLastOrder({ ...draft, total, subtotal, tax: placed.tax ?? draft.tax }, cart)
  store.dispatch({ type: 'OPEN_ORDER_CHANGED', order: { ...order, summary } })
}
