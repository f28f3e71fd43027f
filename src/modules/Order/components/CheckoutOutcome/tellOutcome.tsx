/*
 * Brings the outcome of an order to the user, wherever they are by now. At the cart, the history
 * moves on to the page for success or failure, or a notice goes into the store. Elsewhere a toast
 * says the same, except for an order made in another window, which passes in silence. The exported
 * functions are plain calls and no components, so each toast gets a small component that fetches
 * its own texts.
 */
import { CheckCircleFilledIcon } from '@/components/atoms/Icons/CheckCircleFilledIcon'
import { ErrorFilledIcon } from '@/components/atoms/Icons/ErrorFilledIcon'
import { showToast } from '@/components/molecules/Toast/showToast'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { store } from '@/helpers/store/store'
import { pagePaths } from '../../config'
import { withLang } from '../../context/withLang'
import type { CartNotice } from '../../types/CartNotice'
import { cartNoticeTexts } from './cartNoticeTexts'

const Confirmed = withLang(['SuccessOrder'])(({ label }: LangProps<'Order', 'SuccessOrder'>) =>
  label('Ref: Order confirmed'),
)
const Failed = withLang(['FailOrder'])(({ label }: LangProps<'Order', 'FailOrder'>) =>
  label('Ref: Error in cart validation'),
)
const Stopped = withLang(['Cart'])(
  ({ notice, label }: { notice: CartNotice } & LangProps<'Order', 'Cart'>) =>
    label(cartNoticeTexts[notice]),
)

/** Whoever has left the cart meanwhile isn't torn away from what they do now: they get a notice. */
const isAt = (path: string) => appHistory.location.pathname.startsWith(path)

export const tellOrdered = () => {
  // The failure page counts too: an order that succeeds after all takes the user from there to the
  // success page.
  if (isAt(pagePaths.Cart) || isAt(pagePaths.OrderFail)) appHistory.push(pagePaths.OrderSuccess)
  else showToast('success', <Confirmed />, CheckCircleFilledIcon, { autoClose: 8000 })
}

/** For a window that waits at the cart while another one orders it. */
export const tellOrderedElsewhere = () => {
  if (isAt(pagePaths.Cart)) appHistory.push(pagePaths.OrderSuccess)
}

export const tellNotOrdered = () => {
  if (isAt(pagePaths.Cart)) appHistory.push(pagePaths.OrderFail)
  else showToast('error', <Failed />, ErrorFilledIcon)
}

export const tellNotice = (notice: CartNotice) => {
  if (isAt(pagePaths.Cart)) store.dispatch({ type: 'CART_NOTICE_CHANGED', notice })
  else showToast('error', <Stopped notice={notice} />, ErrorFilledIcon)
}
