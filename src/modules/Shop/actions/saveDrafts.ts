import equal from 'fast-deep-equal'
import { isRefusal } from '@/helpers/fetch/isRefusal'
import type { ApiResult } from '@/helpers/fetch/types'
import { store } from '@/helpers/store/store'
import type { AsyncAction } from '@/helpers/store/types'
import { createSaver } from '@/helpers/turns/createSaver'
import { turn } from '../config'
import { findDraft } from '../helpers/findDraft'
import { findTrouble } from '../helpers/findTrouble'
import { findUnchanged } from '../helpers/findUnchanged'
import { getCurrentSiteCart } from '../helpers/getCurrentSiteCart'
import { getContent, getSubCarts } from '../helpers/getSubCarts'
import type { SubCart } from '../types/ShopCart'
import type { DraftContent } from '../types/ShopDraftOrder'
import { draftAnew } from './draftAnew'
import { getOffering } from './getOffering'
import { postSubCart } from './postSubCart'

const needsPrice = (subCart: SubCart) => {
  const isEmpty = subCart.items.every(({ qty }) => qty === 0)
  const isSaved = equal(findDraft(subCart)?.content, getContent(subCart))
  return !isEmpty && !isSaved && !subCart.items.some(findTrouble)
}

const options = { isCheckoutCall: false, paymentOnPickup: false }

const price = async (subCart: SubCart) => {
  const result = await postSubCart(subCart, options)
  if (!isRefusal(result)) return result.ok
  const [{ menuItem }] = subCart.items
  const { facilityId, strDate: menuDate } = menuItem
  await store.dispatch(getOffering({ facilityId, menuDate }))
  // Where the menu has changed, the cart says so by itself.
  const current = findUnchanged(subCart)
  if (!current || current.items.some(findTrouble)) return true
  const { ok } = await draftAnew(current, options)
  return ok
}

const save = createSaver(turn, async () => {
  for (const subCart of getSubCarts(getCurrentSiteCart())) {
    if (needsPrice(subCart) && !(await price(subCart))) return false
  }
  return true
})

/** Has the back end price the cart as it is then; the arguments only say what it is asked for. */
export const saveDrafts =
  (_: { contents: DraftContent[]; isPriced: boolean }): AsyncAction<ApiResult<undefined>> =>
  async () => ({ ok: await save() })
