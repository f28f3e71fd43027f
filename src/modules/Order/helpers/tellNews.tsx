import type { LangProps } from '@/helpers/languages/types'
import { store } from '@/helpers/store/store'
import { createTeller } from '@/modules/Core/context/orders/createTeller'
import { modulePath, pagePaths } from '../config'
import { withLang } from '../context/withLang'
import { CartNotice } from '../types/CartNotice'
import type { SentOrder } from '../types/SentOrder'
import { hasOther } from './cart/hasOther'
import { writePickup } from './cart/writePickup'
import { writeTime } from './cart/writeTime'
import { cartNoticeNamespaces, cartNoticeTexts } from './cartNoticeTexts'

const View = ({
  news,
  label,
}: { news: CartNotice } & LangProps<'Order', (typeof cartNoticeNamespaces)[number]>) => {
  const time = writeTime(store.getState().Order?.cart?.pickupInformation?.pickupTime)
  return label(cartNoticeTexts[news], { replace: { time } })
}

/** Says what has become of the cart, or why it isn't ordered, where the user is by then. */
export const tellNews = createTeller<CartNotice, SentOrder>({
  cartPaths: [pagePaths.Cart, pagePaths.OrderFail],
  returnPath: `${modulePath}/checkout`,
  successPath: pagePaths.OrderSuccess,
  getPlaced: () => store.getState().Order?.placed,
  writePickup: ({ cart }) => writePickup(cart?.pickupInformation),
  // After a logout, the device knows of an order, but not what was in it.
  canConfirm: () => store.getState().Order?.placed?.cart !== undefined,
  hasOther,
  failedPath: pagePaths.OrderFail,
  failures: [CartNotice.FAILED, CartNotice.REFUSED, CartNotice.DECLINED],
  Text: withLang(cartNoticeNamespaces)(View),
  showAtCart: notice => {
    if (notice === CartNotice.CANCELLED) return false
    store.dispatch({ type: 'CART_NOTICE_CHANGED', notice })
    return true
  },
})
