import { CheckIcon } from '@/components/atoms/Icons/CheckIcon'
import { ErrorFilledIcon } from '@/components/atoms/Icons/ErrorFilledIcon'
import { showToast } from '@/components/molecules/Toast/showToast'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { modulePath, pagePaths } from '../config'
import { withLang } from '../context/withLang'

const Success = withLang(['Success'])(({ label }: LangProps<'Shop', 'Success'>) =>
  label('Ref: Body'),
)
const Failure = withLang(['Failed'])(({ label }: LangProps<'Shop', 'Failed'>) => label('Ref: Body'))
const Change = withLang(['CartPage'])(({ label }: LangProps<'Shop', 'CartPage'>) =>
  label('Ref: Cart has changed'),
)

const secondsToRead = 8

/** Leads from the cart and the payment to the result; whoever is elsewhere by now reads it there. */
export const tellOutcome = (isConfirmed: boolean) => {
  const { pathname } = appHistory.location
  if (pathname === pagePaths.Cart || pathname.startsWith(`${modulePath}/checkout/`)) {
    const path = isConfirmed ? pagePaths.OrderSuccess : pagePaths.OrderFailed
    return appHistory.replace(path, { isConfirmed })
  }
  if (!isConfirmed) return showToast('error', <Failure />, ErrorFilledIcon)
  return showToast('success', <Success />, CheckIcon, { autoClose: secondsToRead * 1000 })
}

/** For a cart that is not what the user wanted to order any more. */
export const tellChange = () => showToast('error', <Change />, ErrorFilledIcon)
