import { listOf } from '@/helpers/answers/listOf'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { foodOrderingApi } from '@/helpers/fetch/foodOrderingApi'
import { PaymentWay } from '@/helpers/orders/OpenOrder'
import { OrderOutcome } from '@/helpers/orders/OrderOutcome'
import { readOutcome } from '@/helpers/orders/readOutcome'
import { store } from '@/helpers/store/store'
import { moduleId } from '../../config'
import { mockResponse } from '../../mockResponse'
import { PlacedOrder } from '../../types/PlacedOrder'
import type { SentOrder } from '../../types/SentOrder'

/** Not the call of the history's page: an answer that was asked for earlier would not count. */
const readPlacedOrders = createApiAction<{ siteId: string }, PlacedOrder[]>({
  argConfig: { siteId: { toQueryString: true } },
  preRequest: foodOrderingApi('GET', '/v1/order/history'),
  answer: listOf(PlacedOrder),
  then: { 200: () => {}, other: failWith('Error looking for an order') },
  mock: mockResponse.getOrderHistory,
})

const { DRAFT, PAYMENT_AWAITED, PLACED, REFUSED, PAID_IN_VAIN } = OrderOutcome

const judge = ({ status, isPaid }: PlacedOrder, way: PaymentWay) => {
  const outcome = readOutcome(status, way)
  if (outcome === REFUSED && isPaid) return PAID_IN_VAIN
  // The kitchen begins only with what is paid.
  const isAwaited = way === PaymentWay.ONLINE && !isPaid && status === 'Submitted'
  return outcome === PLACED && isAwaited ? PAYMENT_AWAITED : outcome
}

const list = (dishes: { name: string; quantity: number }[]) =>
  dishes
    .map(({ name, quantity }) => `${quantity} ${name}`)
    .sort()
    .join()

/**
 * When the answer to its last draft got lost, an order may be of more, or less, than the device has
 * noted: where it is what the cart has now, this is what is confirmed, and leaves the cart.
 */
const renewContent = (order: SentOrder, placed: PlacedOrder): SentOrder => {
  const cart = store.getState().Order?.cart
  const dishes = list(placed.orderItems)
  const isKnown = !order.cart || dishes === list(order.cart.menuPortionItems)
  if (isKnown || !cart || dishes !== list(cart.menuPortionItems)) return order
  const { orderId, totalAmount: total = 0, subTotal: subtotal, tax, delivery } = placed
  const amounts = { orderId, total, subtotal, tax, delivery }
  const draft = { ...amounts, promotionName: '', promotionalDiscountForItems: [] }
  return { ...order, draft, cart }
}

/** Where and when it is fetched, the kitchen knows best. */
const renewPickup = (order: SentOrder, { pickupLocation, pickupDate }: PlacedOrder): SentOrder => {
  const { pickupInformation } = order.cart ?? {}
  if (!order.cart || !pickupInformation?.pickupTime) return order
  const { pickupTime, pickupSpotName } = pickupInformation
  const known = {
    pickupTime: pickupDate || pickupTime,
    pickupSpotName: pickupLocation || pickupSpotName,
  }
  return {
    ...order,
    cart: { ...order.cart, pickupInformation: { ...pickupInformation, ...known } },
  }
}

/** Finds an order in the history of a site, which has none that is only priced. */
export const findPlacedOrder = async (siteId: string, orderId?: number) => {
  const { ok, responseData } = await store.dispatch(readPlacedOrders({ siteId }))
  if (!ok || !responseData) return
  return { order: responseData.find(order => order.orderId === orderId) }
}

/** Asks once what has become of an order; nothing when the back end doesn't say. */
export const askForOrder = async (order: SentOrder) => {
  const found = await findPlacedOrder(order.siteId, order.orderId)
  if (!found) return
  if (!found.order) return DRAFT
  const outcome = judge(found.order, order.way)
  if (outcome !== PLACED && outcome !== PAYMENT_AWAITED) return outcome
  const arrived = renewContent(order, found.order)
  const known = outcome === PLACED ? renewPickup(arrived, found.order) : arrived
  if (known !== order) store.dispatch({ type: 'ORDER_LEFT', cart: moduleId, order: known })
  return outcome
}
