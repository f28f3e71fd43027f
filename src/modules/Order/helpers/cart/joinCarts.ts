import { formatDay } from '@/helpers/dates/formatDay'
import type { OrderCart } from '../../types/OrderCart'
import { mergeCartItemsDuplicates } from './mergeCartItemsDuplicates'

const isSameOrder = (a: OrderCart, b: OrderCart) =>
  a.siteId === b.siteId &&
  a.facilityId === b.facilityId &&
  a.menuId === b.menuId &&
  a.date === b.date &&
  a.moment === b.moment

/** For dishes that were chosen before the device had told of the cart that is there: they join it where they can. */
export const joinCarts = (kept: OrderCart, added: OrderCart): OrderCart => {
  if (kept.date < formatDay(new Date())) return added
  if (!isSameOrder(kept, added)) return kept
  const lines = [...kept.menuPortionItems, ...added.menuPortionItems]
  return { ...kept, menuPortionItems: mergeCartItemsDuplicates(lines) }
}
