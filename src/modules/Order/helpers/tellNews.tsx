import { CheckCircleFilledIcon } from '@/components/atoms/Icons/CheckCircleFilledIcon'
import { ErrorFilledIcon } from '@/components/atoms/Icons/ErrorFilledIcon'
import { showToast } from '@/components/molecules/Toast/showToast'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { CheckoutNotice } from '@/helpers/orders/CheckoutNotice'
import { OrderNews } from '@/helpers/orders/followOrder'
import { OrderStage } from '@/helpers/orders/OpenOrder'
import { store } from '@/helpers/store/store'
import { tellNoRoom } from '@/modules/Core/context/tellNoRoom'
import { pagePaths } from '../config'
import { withLang } from '../context/withLang'
import type { CartNotice } from '../types/CartNotice'
import type { SentOrder } from '../types/SentOrder'
import { writeTime } from './cart/writeTime'
import { cartNoticeTexts } from './cartNoticeTexts'

const Confirmed = withLang(['SuccessOrder'])(({ label }: LangProps<'Order', 'SuccessOrder'>) =>
  label('Ref: Order confirmed'),
)
const Failed = withLang(['FailOrder'])(({ label }: LangProps<'Order', 'FailOrder'>) =>
  label('Ref: Error in cart validation'),
)
const Stopped = withLang(['Cart'])(
  ({ notice, time, label }: { notice: CartNotice; time: string } & LangProps<'Order', 'Cart'>) =>
    label(cartNoticeTexts[notice], { replace: { time } }),
)

const placesOfCart = [pagePaths.Cart, pagePaths.OrderFail]

/** Whoever has left the cart meanwhile isn't torn away from what they do now: they get a notice. */
const isAtCart = () => placesOfCart.some(path => appHistory.location.pathname.startsWith(path))

const tellNotice = (notice: CartNotice) => {
  if (isAtCart()) return store.dispatch({ type: 'CART_NOTICE_CHANGED', notice })
  const time = writeTime(store.getState().Order?.cart?.pickupInformation?.pickupTime)
  showToast('error', <Stopped notice={notice} time={time} />, ErrorFilledIcon)
}

/** Says what has become of the cart, or why it isn't ordered, where the user is by then. */
export const tellNews = (news: OrderNews | CheckoutNotice | CartNotice, order?: SentOrder) => {
  switch (news) {
    case OrderNews.PLACED:
      // The cart may have shown it already.
      if (appHistory.location.pathname === pagePaths.OrderSuccess) return
      // After a logout, the device knows of an order, but not what was in it.
      if (isAtCart() && (!order || order.summary)) appHistory.push(pagePaths.OrderSuccess)
      else showToast('success', <Confirmed />, CheckCircleFilledIcon, { autoClose: 8000 })
      return
    case OrderNews.REFUSED:
    case OrderNews.DECLINED:
    case CheckoutNotice.FAILED:
      if (isAtCart()) appHistory.push(pagePaths.OrderFail)
      else showToast('error', <Failed />, ErrorFilledIcon)
      return
    case CheckoutNotice.NO_ROOM:
      return void tellNoRoom()
    case CheckoutNotice.UNKNOWN:
      // The cart says it by itself.
      if (isAtCart() && order?.stage === OrderStage.SENT && !order.isGivenUp) return
  }
  tellNotice(news)
}
