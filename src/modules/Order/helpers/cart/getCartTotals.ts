import type { OrderDraft } from '../../types/OrderDraft'

/** The total of an order and, where a promotion lowers it, what it would be without. */
export const getCartTotals = ({ total, promotionDiscount = 0 }: OrderDraft) =>
  promotionDiscount > 0
    ? { discountPrice: total, originalPrice: total + promotionDiscount }
    : { originalPrice: total }
