import { OrderStatus } from '@/helpers/orders/OpenOrder'
import type { ShopCartItem } from '../types/ShopCart'
import type { SentShopOrder } from '../types/ShopDraftOrder'
import { getCurrentSiteCart } from './getCurrentSiteCart'

const list = (items: ShopCartItem[] = []) =>
  items
    .flatMap(({ id, qty }) => (qty > 0 ? `${qty} ${id}` : []))
    .sort()
    .join()

/** Whoever has only the dishes of an order in the cart once more means that order. */
export const hasOther = (order?: SentShopOrder) => {
  const cart = list(getCurrentSiteCart().items)
  const isSame = order?.status === OrderStatus.REPEATED && list(order.subCart?.items) === cart
  return cart !== '' && !isSame
}
