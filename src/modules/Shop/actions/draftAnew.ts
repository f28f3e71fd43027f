import equal from 'fast-deep-equal'
import type { ApiResult } from '@/helpers/fetch/types'
import { store } from '@/helpers/store/store'
import { findOpenOrder } from '../helpers/findOpenOrder'
import { getLinesPrice } from '../helpers/getLinesPrice'
import { getContent } from '../helpers/getSubCarts'
import type { SubCart } from '../types/ShopCart'
import type { DraftAnswer } from '../types/ShopDraftOrder'
import { postSubCart } from './postSubCart'

/**
 * For an order that can be had, but of which the back end takes no draft: its payment may have begun.
 * What has not changed since is paid as it is; anything else is another order.
 */
export const draftAnew = async (
  subCart: SubCart,
  options: Parameters<typeof postSubCart>[1],
  canStay = true,
): Promise<ApiResult<DraftAnswer>> => {
  const { menuId, strDate } = subCart
  const { Shop } = store.getState()
  const sent = findOpenOrder(Shop, subCart)
  const content = getContent(subCart)
  const costsTheSame = sent?.price === undefined || sent.price === getLinesPrice(subCart.items)
  if (canStay && costsTheSame && sent?.answer && equal(sent.content, content)) {
    const { answer } = sent
    store.dispatch({ type: 'ORDER_DRAFT_PERSISTED', menuId, strDate, answer, content })
    return { ok: true, responseStatus: 201, responseData: answer }
  }
  store.dispatch({ type: 'REMOVE_DRAFT_ORDER', menuId, strDate })
  return postSubCart(subCart, options)
}
