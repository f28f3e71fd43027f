/*
 * Fits the shared checkout to the shop by handing it the shop's state, its way to ask after an
 * order, and its rules for repeating one.
 */
import { getSiteId } from '@/helpers/core/getSiteId'
import { createCheckout } from '@/helpers/orders/createCheckout'
import { getOwn } from '@/helpers/records/getOwn'
import { store } from '@/helpers/store/store'
import { moduleId, modulePath } from '../config'
import { hasOther } from '../helpers/hasOther'
import { tellNews } from '../helpers/tellNews'
import type { SentShopOrder } from '../types/ShopDraftOrder'
import type { ShopNotice } from '../types/ShopNotice'
import { askForOrder } from './askForOrder'

export const checkout = createCheckout<SentShopOrder, ShopNotice>({
  id: moduleId,
  // The slice may be absent.
  getState: () => store.getState().Shop ?? {},
  ask: askForOrder,
  tell: tellNews,
  // The content must be known, the user must be at the order's site, and the cart there must be
  // empty. A site without a cart counts as empty.
  canRepeat: ({ siteId, subCart }) =>
    subCart !== undefined &&
    siteId === getSiteId() &&
    !getOwn(store.getState().Shop?.cart ?? {}, siteId)?.items.length,
  hasOther,
  getReturnPath: ({ orderId }) => `${modulePath}/checkout/${orderId}`,
})
