import { OrderOutcome } from '@/helpers/orders/OrderOutcome'
import { readOutcome } from '@/helpers/orders/readOutcome'
import { store } from '@/helpers/store/store'
import { completeOrder } from '../helpers/completeOrder'
import { tellOutcome } from '../helpers/tellOutcome'
import type { ShopDraftOrder } from '../types/ShopDraftOrder'
import { readStatus } from './readStatus'

/**
 * Asks once what has become of an order that was sent; nothing when nobody can say. One that has gone
 * through leaves the cart, what is in a refused one stays there, and the user hears of both.
 */
export const settleOrder = async (draft: ShopDraftOrder) => {
  const { menuId, strDate, submissionTrackingId } = draft
  const status = await readStatus(submissionTrackingId)
  if (!status) return
  const { PLACED, DRAFT, PAYMENT_AWAITED, REFUSED } = OrderOutcome
  const found = readOutcome(status, draft.isPaying === true)
  const isOpen = found === PLACED || found === DRAFT || found === PAYMENT_AWAITED
  const outcome = isOpen ? found : REFUSED
  const isUntold = store
    .getState()
    .Shop?.draftOrders.some(other => other.submissionTrackingId === submissionTrackingId)
  if (isUntold && outcome === OrderOutcome.PLACED) completeOrder(draft, status)
  if (isUntold && outcome === OrderOutcome.REFUSED) {
    // What somebody may still try to pay stays the same order.
    const isRefused = !draft.isPaying
    tellOutcome(OrderOutcome.REFUSED)
    store.dispatch({ type: 'ORDER_NOT_PLACED', menuId, strDate, isRefused })
  }
  return outcome
}
