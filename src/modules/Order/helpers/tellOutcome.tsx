/*
 * Tells the user how an order ended, by moving to the success or fail page or by a toast,
 * depending on which page is open when the outcome arrives. The small components at the top wrap
 * translated texts, so that a toast can be given an element that finds its own label. The path is
 * read from appHistory at each call, so nothing is remembered between calls.
 */
import { CheckCircleFilledIcon } from '@/components/atoms/Icons/CheckCircleFilledIcon'
import { ErrorFilledIcon } from '@/components/atoms/Icons/ErrorFilledIcon'
import { showToast } from '@/components/molecules/Toast/showToast'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { pagePaths } from '../config'
import { withLang } from '../context/withLang'
import type { CartNotice } from '../types/CartNotice'
import { cartNoticeTexts } from './cartNoticeTexts'

const Confirmed = withLang(['SuccessOrder'])(({ label }: LangProps<'Order', 'SuccessOrder'>) =>
  label('Ref: Order confirmed'),
)
const Failed = withLang(['FailOrder'])(({ label }: LangProps<'Order', 'FailOrder'>) =>
  label('Ref: Error in cart validation'),
)
const Unknown = withLang(['Cart'])(({ label }: LangProps<'Order', 'Cart'>) =>
  label('Ref: Outcome is unknown'),
)
const Stopped = withLang(['Cart'])(
  ({ notice, time, label }: { notice: CartNotice; time: string } & LangProps<'Order', 'Cart'>) =>
    label(cartNoticeTexts[notice], { replace: { time } }),
)

/**
 * A prefix match, so paths below the given one count as well.
 */
const isAt = (path: string) => appHistory.location.pathname.startsWith(path)

/** Whoever has left it meanwhile isn't torn away from what they do now: they get a notice. */
export const isAtCart = () => isAt(pagePaths.Cart)

export const tellOrdered = () => {
  // The fail page counts too: an order that goes through after all leads away from the failure
  // shown there.
  if (isAtCart() || isAt(pagePaths.OrderFail)) appHistory.push(pagePaths.OrderSuccess)
  else showToast('success', <Confirmed />, CheckCircleFilledIcon, { autoClose: 8000 })
}

/** For a window that waits at the cart while another one orders it. */
export const tellOrderedElsewhere = () => {
  if (isAtCart()) appHistory.push(pagePaths.OrderSuccess)
}

export const tellNotOrdered = () => {
  // Only the cart is left for the fail page; anyone elsewhere, even at the success page, stays
  // there and gets the toast.
  if (isAtCart()) appHistory.push(pagePaths.OrderFail)
  else showToast('error', <Failed />, ErrorFilledIcon)
}

/** The cart says it by itself. */
export const tellUnknown = () => {
  if (!isAtCart()) showToast('error', <Unknown />, ErrorFilledIcon)
}

export const showNotice = (notice: CartNotice, time: string) =>
  showToast('error', <Stopped notice={notice} time={time} />, ErrorFilledIcon)
