import { appHistory } from '@/helpers/navigation/appHistory'
import { fillPath } from '@/helpers/navigation/fillPath'
import { OrderOutcome } from '@/helpers/orders/OrderOutcome'
import { store } from '@/helpers/store/store'
import { pagePaths } from '../config'
import type { ShopDraftOrder } from '../types/ShopDraftOrder'
import { SubmissionStatus } from '../types/SubmissionStatus'
import { tellOutcome } from './tellOutcome'

/** Takes an order that is no draft any more out of the cart, and tells what has become of it. */
export const completeOrder = (
  { menuId, strDate, answer, isPaying }: ShopDraftOrder,
  status: string,
) => {
  if (isPaying || status === SubmissionStatus.SUBMITTED) tellOutcome(OrderOutcome.PLACED)
  else if (answer && appHistory.location.pathname === pagePaths.Cart) {
    appHistory.replace(fillPath(pagePaths.OrderDetails, { id: answer.orderId }))
  }
  store.dispatch({ type: 'REMOVE_DRAFT_ORDER', menuId, strDate })
}
