import equal from 'fast-deep-equal'
import type { ApiResult } from '@/helpers/fetch/types'
import { store } from '@/helpers/store/store'
import type { AsyncAction } from '@/helpers/store/types'
import { createSaver } from '@/helpers/turns/createSaver'
import { findDraft } from '../helpers/findDraft'
import { findTrouble } from '../helpers/findTrouble'
import { getCurrentSiteCart } from '../helpers/getCurrentSiteCart'
import { getContent, getSubCarts } from '../helpers/getSubCarts'
import type { SubCart } from '../types/ShopCart'
import type { DraftContent } from '../types/ShopDraftOrder'
import { checkout } from './checkout'
import { getBasket } from './getBasket'

const needsPrice = (subCart: SubCart) => {
  const isEmpty = subCart.items.every(({ qty }) => qty === 0)
  const isSaved = equal(findDraft(subCart)?.content, getContent(subCart))
  return !isEmpty && !isSaved && !subCart.items.some(findTrouble)
}

const price = async (subCart: SubCart) => {
  const basket = getBasket(subCart, { isCheckoutCall: false, paymentOnPickup: false })
  const { ok, notice, responseData: answer } = await checkout.draft(basket)
  if (notice) checkout.tell(notice)
  // That of an order which has left is the price of the cart as well.
  if (ok && answer)
    store.dispatch({ type: 'ORDER_DRAFT_PERSISTED', answer, subCart: basket.getCurrent() })
  return ok
}

const save = createSaver(checkout.id, async () => {
  for (const subCart of getSubCarts(getCurrentSiteCart())) {
    if (needsPrice(subCart) && !(await price(subCart))) return false
  }
  return true
})

/** Has the back end price the cart as it is then; the arguments only say what it is asked for. */
export const saveDrafts =
  (_: { contents: DraftContent[]; isPriced: boolean }): AsyncAction<ApiResult<undefined>> =>
  async () => ({ ok: await save() })
