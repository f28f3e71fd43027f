import { formatDay } from '@/helpers/dates/formatDay'
import { findOutcome } from '@/helpers/orders/findOutcome'
import { OrderOutcome } from '@/helpers/orders/OrderOutcome'
import { store } from '@/helpers/store/store'
import { settleOrder } from './settleOrder'

/**
 * Whatever the page has heard of it, an order that was sent may have gone through since. Gives
 * whether that is known of all of them: before, none may be sent again.
 */
export const settleOrders = async () => {
  const sent = store.getState().Shop?.draftOrders.filter(({ submitted }) => submitted) ?? []
  for (const draft of sent) {
    const { menuId, strDate } = draft
    // It may have left just before its page was closed, and arrive only now.
    const attempts = draft.isPaying ? 1 : 4
    const outcome = await findOutcome({ ask: () => settleOrder(draft), attempts })
    if (!outcome) return false
    // Nobody can order it any more.
    if (outcome === OrderOutcome.DRAFT && strDate < formatDay(new Date())) {
      store.dispatch({ type: 'ORDER_NOT_PLACED', menuId, strDate, isRefused: true })
    }
  }
  return true
}
