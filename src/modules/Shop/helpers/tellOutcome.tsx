import { CheckIcon } from '@/components/atoms/Icons/CheckIcon'
import { ErrorFilledIcon } from '@/components/atoms/Icons/ErrorFilledIcon'
import { showToast } from '@/components/molecules/Toast/showToast'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { OrderOutcome } from '@/helpers/orders/OrderOutcome'
import { modulePath, pagePaths } from '../config'
import { withLang } from '../context/withLang'
import type { SubCart } from '../types/ShopCart'
import { writePickupTime } from './writePickupTime'

const Success = withLang(['Success'])(({ label }: LangProps<'Shop', 'Success'>) =>
  label('Ref: Body'),
)
const Failure = withLang(['Failed'])(({ label }: LangProps<'Shop', 'Failed'>) => label('Ref: Body'))
const Unknown = withLang(['CartPage'])(({ label }: LangProps<'Shop', 'CartPage'>) =>
  label('Ref: Outcome is unknown'),
)
const CutOff = withLang(['CartPage'])(({ label }: LangProps<'Shop', 'CartPage'>) =>
  label('Ref: Order was cut off'),
)
const Change = withLang(['CartPage'])(({ label }: LangProps<'Shop', 'CartPage'>) =>
  label('Ref: Cart has changed'),
)
const TakenTime = withLang(['CartPage'])(
  ({ time, label }: { time: string } & LangProps<'Shop', 'CartPage'>) =>
    label('Ref: Time is taken', { replace: { time } }),
)

const secondsToRead = 8

/**
 * Leads from the cart and the payment to the result; whoever is elsewhere by now reads it there.
 * Without an outcome, nobody knows it yet.
 */
export const tellOutcome = (outcome?: 'placed' | 'refused') => {
  const isConfirmed = outcome === OrderOutcome.PLACED
  const { pathname } = appHistory.location
  if (pathname === pagePaths.Cart || pathname.startsWith(`${modulePath}/checkout/`)) {
    const path = isConfirmed ? pagePaths.OrderSuccess : pagePaths.OrderFailed
    return appHistory.replace(path, { outcome })
  }
  if (!isConfirmed) return showToast('error', outcome ? <Failure /> : <Unknown />, ErrorFilledIcon)
  return showToast('success', <Success />, CheckIcon, { autoClose: secondsToRead * 1000 })
}

/** For an order of which nobody has heard whether it was sent. */
export const tellCutOff = () => showToast('error', <CutOff />, ErrorFilledIcon)

/** For a cart that is not what the user wanted to order any more. */
export const tellChange = () => showToast('error', <Change />, ErrorFilledIcon)

/** The cart says it by itself, beside the times that are left. */
export const tellTakenTime = ({ strDate, pickup }: SubCart) => {
  if (appHistory.location.pathname === pagePaths.Cart) return
  const time = writePickupTime(strDate, pickup?.time)
  showToast('error', <TakenTime time={time} />, ErrorFilledIcon)
}
