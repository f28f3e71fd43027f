import { store } from '@/helpers/store/store'
import { buildLastOrder } from '../../reducers/buildLastOrder'
import type { PlacedOrder } from '../../types/PlacedOrder'
import type { SentOrder } from '../../types/SentOrder'

const list = (dishes: { name: string; quantity: number }[]) =>
  dishes
    .map(({ name, quantity }) => `${quantity} ${name}`)
    .sort()
    .join()

/**
 * When the answer to its last draft got lost, an order may be of more, or less, than the device has
 * noted: where it is what the cart has now, this is what is confirmed, and leaves the cart.
 */
export const renewSummary = (order: SentOrder, placed: PlacedOrder) => {
  const cart = store.getState().Order?.cart
  const dishes = list(placed.orderItems)
  const isKnown = !order.summary || dishes === list(order.summary.orderItems)
  if (isKnown || !cart || dishes !== list(cart.menuPortionItems)) return
  const { orderId, totalAmount: total = 0, subTotal: subtotal, tax, delivery } = placed
  const amounts = { orderId, total, subtotal, tax, delivery }
  const draft = { ...amounts, promotionName: '', promotionalDiscountForItems: [] }
  store.dispatch({
    type: 'OPEN_ORDER_CHANGED',
    order: { ...order, summary: buildLastOrder(draft, cart) },
  })
}
