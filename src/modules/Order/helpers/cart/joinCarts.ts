import { formatDay } from '@/helpers/dates/formatDay'
import type { OrderCart } from '../../types/OrderCart'
import { mergeCartItemsDuplicates } from './mergeCartItemsDuplicates'

const isSameOrder = (a: OrderCart, b: OrderCart) =>
  a.siteId === b.siteId &&
  a.facilityId === b.facilityId &&
  a.menuId === b.menuId &&
  a.date === b.date &&
  a.moment === b.moment

/** What is written with either cart counts for both: it may be an allergy. */
const joinInstructions = (...carts: OrderCart[]) => {
  const texts = carts.flatMap(cart => cart.pickupInformation?.pickupInstructions || [])
  return [...new Set(texts)].join('\n')
}

/** For dishes that were chosen before the device had told of the cart that is there: they join it where they can. */
export const joinCarts = (kept: OrderCart, added: OrderCart): OrderCart => {
  if (kept.date < formatDay(new Date())) return added
  if (!isSameOrder(kept, added)) return kept
  const lines = [...kept.menuPortionItems, ...added.menuPortionItems]
  const pickupInstructions = joinInstructions(kept, added)
  return {
    ...kept,
    menuPortionItems: mergeCartItemsDuplicates(lines),
    pickupInformation: { ...kept.pickupInformation, pickupInstructions },
  }
}
