import equal from 'fast-deep-equal'
import type { ApiResult } from '@/helpers/fetch/types'
import { OrderOutcome } from '@/helpers/orders/OrderOutcome'
import { store } from '@/helpers/store/store'
import type { AsyncAction } from '@/helpers/store/types'
import { createSaver } from '@/helpers/turns/createSaver'
import { turn } from '../config'
import { findDraft } from '../helpers/findDraft'
import { findTrouble } from '../helpers/findTrouble'
import { getCurrentSiteCart } from '../helpers/getCurrentSiteCart'
import { getContent, getSubCarts } from '../helpers/getSubCarts'
import { tellCutOff } from '../helpers/tellOutcome'
import type { SubCart } from '../types/ShopCart'
import type { DraftContent } from '../types/ShopDraftOrder'
import { getOffering } from './getOffering'
import { postSubCart } from './postSubCart'
import { settleOrder } from './settleOrder'
import { settleOrders } from './settleOrders'

const isSaved = (subCart: SubCart) => {
  const draft = findDraft(subCart)
  if (draft?.isPaying) return true
  return !draft?.submitted && equal(draft?.content, getContent(subCart))
}

/** It may have been ordered after all, or the menu has changed: then the cart says so. */
const explainRefusal = async (subCart: SubCart) => {
  const draft = findDraft(subCart)
  if (draft && (await settleOrder(draft)) === OrderOutcome.PLACED) return true
  const [{ menuItem }] = subCart.items
  const { facilityId, strDate: menuDate } = menuItem
  await store.dispatch(getOffering({ facilityId, menuDate }))
  return false
}

const save = createSaver(turn, async () => {
  if (!(await settleOrders())) return false
  for (const subCart of getSubCarts(getCurrentSiteCart())) {
    const isEmpty = subCart.items.every(({ qty }) => qty === 0)
    if (isEmpty || subCart.items.some(findTrouble) || isSaved(subCart)) continue
    const wasSent = findDraft(subCart)?.submitted !== undefined
    const options = { isCheckoutCall: false, paymentOnPickup: false }
    const { responseStatus = 0 } = await postSubCart(subCart, options)
    if (responseStatus >= 400 && responseStatus < 500) return explainRefusal(subCart)
    if (responseStatus !== 201) return false
    if (wasSent) tellCutOff()
  }
  return true
})

/** Has the back end price the cart as it is then; the arguments only say what it is asked for. */
export const saveDrafts =
  (_: { contents: DraftContent[]; isPriced: boolean }): AsyncAction<ApiResult<undefined>> =>
  async () => ({ ok: await save() })

/** The last page may have been closed before the outcome of an order was known: then the user hears it now. */
export const resumeOrders = () => {
  if (store.getState().Shop?.draftOrders.some(({ submitted }) => submitted)) save()
}
