import type { ComponentType } from 'react'
import { CheckCircleFilledIcon } from '@/components/atoms/Icons/CheckCircleFilledIcon'
import { ErrorFilledIcon } from '@/components/atoms/Icons/ErrorFilledIcon'
import { showToast } from '@/components/molecules/Toast/showToast'
import { appHistory } from '@/helpers/navigation/appHistory'
import { CheckoutNotice } from '@/helpers/orders/CheckoutNotice'
import { OrderNews } from '@/helpers/orders/followOrder'
import { tellNoRoom } from '../tellNoRoom'

interface CartPages<Notice> {
  /** Where one waits for an order: the cart, and what lies on the way. */
  cartPaths: string[]
  successPath: string
  /** The order that was confirmed last. */
  getPlacedId: () => string | undefined
  /** Whether there is anything to show of it on that page. */
  canConfirm?: () => boolean
  failedPath: string
  /** What is said there. */
  failures: Notice[]
  /** Says it in a few words. */
  Text: ComponentType<{ news: Notice }>
  /** Says at the cart why it isn't ordered; false leaves it to a toast. */
  showAtCart: (news: Notice) => boolean
}

/** The page of the cart says so by itself. */
const notesOfCart: string[] = [CheckoutNotice.UNCONFIRMED, CheckoutNotice.UNKNOWN]

/** What the page on which orders are confirmed shows. */
let confirmedId: string | undefined

/**
 * Says what has become of an order, or why there is none, where the user is by then: whoever has left
 * the cart isn't torn away from what they do now, but gets a toast.
 */
export const createTeller =
  <Notice extends string>(pages: CartPages<Notice>) =>
  (news: Notice) => {
    const { pathname } = appHistory.location
    const isAtCart = pages.cartPaths.some(path => pathname.startsWith(path))
    if (news === CheckoutNotice.NO_ROOM) return void tellNoRoom()
    const text = <pages.Text news={news} />
    if (news === OrderNews.PLACED) {
      const placedId = pages.getPlacedId()
      // Another window may have heard of it, too.
      if (pathname === pages.successPath && placedId === confirmedId) return
      if (isAtCart && pages.canConfirm?.() !== false) {
        confirmedId = placedId
        return appHistory.replace(pages.successPath, { news })
      }
      const options = { autoClose: 8000, toastId: news }
      return void showToast('success', text, CheckCircleFilledIcon, options)
    }
    if (isAtCart && pages.failures.includes(news))
      return appHistory.push(pages.failedPath, { news })
    const isShown = isAtCart && (notesOfCart.includes(news) || pages.showAtCart(news))
    if (!isShown) showToast('error', text, ErrorFilledIcon)
  }
