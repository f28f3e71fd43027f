import { getOwn } from '@/helpers/records/getOwn'
import type { ShopState } from '../types/ShopState'

/** While an order is on its way, or may be paid at any time, the cart stays as it was sent. */
export const isCartLocked = ({ cart, draftOrders, submission }: ShopState, siteId: string) =>
  submission?.siteId === siteId ||
  draftOrders.some(
    ({ isPaying, submitted }) =>
      isPaying &&
      submitted?.items.some(({ id }) => getOwn(cart, siteId)?.items.some(item => item.id === id)),
  )
