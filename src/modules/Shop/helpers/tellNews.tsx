import { CheckIcon } from '@/components/atoms/Icons/CheckIcon'
import { ErrorFilledIcon } from '@/components/atoms/Icons/ErrorFilledIcon'
import { showToast } from '@/components/molecules/Toast/showToast'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { OrderStage } from '@/helpers/orders/OpenOrder'
import { tellNoRoom } from '@/modules/Core/context/tellNoRoom'
import { pagePaths } from '../config'
import { withLang } from '../context/withLang'
import type { SubCart } from '../types/ShopCart'
import type { SentShopOrder } from '../types/ShopDraftOrder'
import { ShopNotice } from '../types/ShopNotice'
import { shopNoticeTexts } from './shopNoticeTexts'
import { writePickupTime } from './writePickupTime'

const Confirmed = withLang(['Success'])(({ label }: LangProps<'Shop', 'Success'>) =>
  label('Ref: Body'),
)
const Notice = withLang(['Failed'])(
  ({ text, label }: { text: keyof typeof shopNoticeTexts } & LangProps<'Shop', 'Failed'>) =>
    label(shopNoticeTexts[text]),
)
const TakenTime = withLang(['CartPage'])(
  ({ time, label }: { time: string } & LangProps<'Shop', 'CartPage'>) =>
    label('Ref: Time is taken', { replace: { time } }),
)

const placesOfCart: string[] = [pagePaths.Cart, pagePaths.OrderFailed]
const secondsToRead = 8

/** These end the way to an order; with the others, the cart is still what one looks at. */
const endings: ShopNotice[] = [
  ShopNotice.FAILED,
  ShopNotice.REFUSED,
  ShopNotice.DECLINED,
  ShopNotice.PAID_IN_VAIN,
]

/** Says what has become of an order, or why there is none, where the user is by then. */
export const tellNews = (news: ShopNotice, order?: SentShopOrder) => {
  const { pathname } = appHistory.location
  const isAtCart = placesOfCart.includes(pathname)
  if (news === ShopNotice.PLACED) {
    // The cart may have shown it already.
    if (pathname === pagePaths.OrderSuccess) return
    if (isAtCart) return appHistory.replace(pagePaths.OrderSuccess, { news })
    return showToast('success', <Confirmed />, CheckIcon, { autoClose: secondsToRead * 1000 })
  }
  if (news === ShopNotice.NO_ROOM) return tellNoRoom()
  if (isAtCart && endings.includes(news)) return appHistory.replace(pagePaths.OrderFailed, { news })
  // The kitchen may still take what it got, only later than usual.
  const text = news === ShopNotice.NOT_SENT && order?.stage ? ShopNotice.UNKNOWN : news
  // The cart says these by itself.
  const isAwaited = order?.stage === OrderStage.SENT && !order.isGivenUp
  const isShown = news === ShopNotice.GONE || (news === ShopNotice.UNKNOWN && isAwaited)
  if (!(isAtCart && isShown)) showToast('error', <Notice text={text} />, ErrorFilledIcon)
}

/** The cart says it by itself, beside the times that are left. */
export const tellTakenTime = ({ strDate, pickup }: SubCart) => {
  if (appHistory.location.pathname === pagePaths.Cart) return
  const time = writePickupTime(strDate, pickup?.time)
  showToast('error', <TakenTime time={time} />, ErrorFilledIcon)
}
