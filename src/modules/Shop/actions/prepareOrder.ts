/*
 * Takes an order from what the user was shown to an answer of the back end that can be acted on.
 * The menu is fetched again, the cart compared with what was shown and the pickup time checked,
 * and only then is the order posted. The result holds a reason, or an order with its price and
 * content, or neither when the user has been told already.
 */
import { getSiteId } from '@/helpers/core/getSiteId'
import { isRefusal } from '@/helpers/fetch/isRefusal'
import type { ApiResult } from '@/helpers/fetch/types'
import { store } from '@/helpers/store/store'
import { findOpenOrder } from '../helpers/findSentOrder'
import { findTrouble } from '../helpers/findTrouble'
import { findUnchanged } from '../helpers/findUnchanged'
import { getLinesPrice } from '../helpers/getLinesPrice'
import { getContent } from '../helpers/getSubCarts'
import { tellTakenTime } from '../helpers/tellNews'
import type { ShownOrder, SubCart } from '../types/ShopCart'
import type { SentShopOrder } from '../types/ShopDraftOrder'
import { ShopNotice } from '../types/ShopNotice'
import { checkTime } from './checkTime'
import { draftAnew } from './draftAnew'
import { getOffering } from './getOffering'
import { getTrackingId, isTaken, postSubCart } from './postSubCart'

/** Whoever has no network needs no help. */
const explain = ({ responseStatus }: ApiResult<unknown>) =>
  responseStatus === undefined ? ShopNotice.NOT_SENT : ShopNotice.FAILED

/** The order as the cart has it now. */
export const createOrder = (subCart: SubCart): SentShopOrder => ({
  ...findOpenOrder(store.getState().Shop, subCart),
  trackingId: getTrackingId(subCart),
  siteId: getSiteId() ?? '',
  date: subCart.strDate,
  menuId: subCart.menuId,
})

const check = async ({ subCart: shown }: ShownOrder) => {
  const { facilityId, strDate: menuDate } = shown.items[0].menuItem
  // The menu comes first, so that the cart is compared and its dishes are examined after the wait,
  // not before it.
  const menu = await store.dispatch(getOffering({ facilityId, menuDate }))
  if (!menu.ok) return explain(menu)
  const subCart = findUnchanged(shown)
  if (!subCart || subCart.items.some(findTrouble)) return ShopNotice.GONE
}

/** Checks a last time that an order can be had for what was shown, and has the back end take it. */
export const prepareOrder = async (shown: ShownOrder) => {
  const { paymentOnPickup, total } = shown
  const reason = await check(shown)
  // The check gives back no sub cart, just a reason, so the current one is looked up here; posting
  // what was shown could send outdated data.
  const subCart = findUnchanged(shown.subCart)
  if (reason || !subCart) return { reason: reason ?? ShopNotice.GONE }
  if (!(await checkTime(subCart))) {
    tellTakenTime(subCart)
    // Without a reason the caller has nothing more to tell: the taken time was reported just
    // above.
    return {}
  }

  // One that is paid later is placed by a checkout call.
  const options = { isCheckoutCall: !paymentOnPickup, paymentOnPickup: false }
  const posted = await postSubCart(subCart, options)
  // A refused post is replaced by the result of a new draft, and everything below judges that
  // second result alone.
  const result = isRefusal(posted) ? await draftAnew(subCart, options, !paymentOnPickup) : posted
  const answer = result.ok ? result.responseData : undefined
  if (!answer || !isTaken(result)) return { reason: explain(result) }
  // A lower price passes, a higher one doesn't: with 12 shown, an answer of 11 goes on and one of
  // 13 stops here, although the back end has already answered the post.
  if (answer.total > total) return { reason: ShopNotice.DEARER }
  const { orderId } = answer
  return {
    isFree: answer.total === 0,
    order: {
      ...createOrder(subCart),
      orderId,
      answer,
      content: getContent(subCart),
      price: getLinesPrice(subCart.items),
    },
  }
}
