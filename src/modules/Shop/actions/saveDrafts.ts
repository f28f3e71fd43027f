import equal from 'fast-deep-equal'
import type { ApiResult } from '@/helpers/fetch/types'
import { store } from '@/helpers/store/store'
import type { AsyncAction } from '@/helpers/store/types'
import { createSaver } from '@/helpers/turns/createSaver'
import { turn } from '../config'
import { getCurrentSiteCart } from '../helpers/getCurrentSiteCart'
import { getContent, getSubCarts, isSameOrder } from '../helpers/getSubCarts'
import type { SubCart } from '../types/ShopCart'
import type { DraftContent } from '../types/ShopDraftOrder'
import { postSubCart } from './postSubCart'
import { settleOrders } from './settleOrders'

const isSaved = (subCart: SubCart) => {
  const draft = store.getState().Shop?.draftOrders.find(other => isSameOrder(other, subCart))
  return !draft?.submitted && equal(draft?.content, getContent(subCart))
}

const save = createSaver(turn, async () => {
  if (!(await settleOrders())) return false
  for (const subCart of getSubCarts(getCurrentSiteCart())) {
    const isEmpty = subCart.items.every(({ qty }) => qty === 0)
    if (isEmpty || isSaved(subCart)) continue
    const options = { isCheckoutCall: false, paymentOnPickup: false }
    if ((await postSubCart(subCart, options)) !== 201) return false
  }
  return true
})

/** Has the back end price the cart as it is then; the arguments only say what it is asked for. */
export const saveDrafts =
  (_: { contents: DraftContent[]; isPriced: boolean }): AsyncAction<ApiResult<undefined>> =>
  async () => ({ ok: await save() })
