import { OrderStatus } from '@/helpers/orders/OpenOrder'
import { store } from '@/helpers/store/store'
import type { OrderCart } from '../../types/OrderCart'
import type { SentOrder } from '../../types/SentOrder'

const list = (cart?: OrderCart) =>
  cart?.menuPortionItems
    .map(({ id, quantity }) => `${quantity} ${id}`)
    .sort()
    .join()

/** Whoever has only the dishes of an order in the cart once more means that order. */
export const hasOther = (order?: SentOrder) => {
  const cart = store.getState().Order?.cart
  const isSame = order?.status === OrderStatus.REPEATED && list(order.cart) === list(cart)
  return cart !== undefined && !isSame
}
