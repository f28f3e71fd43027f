import { appHistory } from '@/helpers/navigation/appHistory'
import { openPaymentPage } from '@/helpers/payments/openPaymentPage'
import { untilStateIsKept } from '@/helpers/persistence/untilStateIsKept'
import { store } from '@/helpers/store/store'
import { tellNoRoom } from '@/modules/Core/context/tellNoRoom'
import { modulePath } from '../config'
import { findDraft } from '../helpers/findDraft'
import { getPaymentPath } from '../helpers/getPaymentPath'
import type { SubCartAddress } from '../types/ShopCart'

/** Opens the page on which a drafted order is paid. To be called in turn: meanwhile, others wait. */
export const payOnline = async ({ menuId, strDate }: SubCartAddress) => {
  const draft = findDraft({ menuId, strDate })
  if (!draft?.answer) return
  const { submissionTrackingId: trackingId, answer } = draft
  store.dispatch({ type: 'PAYMENT_OPENED', menuId, strDate })
  // A browser ends this visit now, and the next one has to know.
  if (!(await untilStateIsKept())) {
    // A payment page that was opened before can still be paid.
    if (!draft.isPaying)
      store.dispatch({ type: 'ORDER_NOT_PLACED', menuId, strDate, isRefused: false })
    return void tellNoRoom()
  }
  appHistory.replace(getPaymentPath(answer.orderId))
  const returnPath = `${modulePath}/checkout/${answer.orderId}`
  const path = await openPaymentPage({ trackingId, returnPath })
  if (path) appHistory.replace(path)
}
