import type { ComponentType } from 'react'
import { CheckCircleFilledIcon } from '@/components/atoms/Icons/CheckCircleFilledIcon'
import { ErrorFilledIcon } from '@/components/atoms/Icons/ErrorFilledIcon'
import { hideToasts } from '@/components/molecules/Toast/hideToasts'
import { showToast } from '@/components/molecules/Toast/showToast'
import { appHistory } from '@/helpers/navigation/appHistory'
import { CheckoutNotice } from '@/helpers/orders/CheckoutNotice'
import { OrderNews } from '@/helpers/orders/followOrder'
import type { OrderIds } from '@/helpers/orders/OpenOrder'
import { tellNoRoom } from '../tellNoRoom'

interface CartPages<Notice, Order> {
  /** The cart, and what is said of it. */
  cartPaths: string[]
  /** Below it, one comes back from a payment, and waits to hear of it: no cart is in sight. */
  returnPath: string
  successPath: string
  /** The order that was confirmed last: that page shows it. */
  getPlaced: () => Order | undefined
  /** Where and when an order is fetched, as far as this device knows. */
  writePickup: (order: Order) => string
  /** Whether there is anything to show of it on that page. */
  canConfirm?: () => boolean
  /** Whether something is in the cart of which this order says nothing. */
  hasOther: (order?: Order) => boolean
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
  <Notice extends string, Order extends OrderIds>(pages: CartPages<Notice, Order>) =>
  (news: Notice, order = pages.getPlaced()) => {
    const { pathname } = appHistory.location
    const isWithin = (path: string) => `${pathname}/`.startsWith(`${path}/`)
    const isReturning = isWithin(pages.returnPath)
    const isAtCart = isReturning || pages.cartPaths.some(isWithin)
    if (news === CheckoutNotice.NO_ROOM) return void tellNoRoom()
    const text = <pages.Text news={news} />
    if (news === OrderNews.PLACED) {
      const toastId = order?.trackingId
      // Another window may have heard of it, too.
      if (pathname === pages.successPath && toastId === confirmedId) return
      // Whoever has something else in the cart would take that page for the answer to it.
      const isOther = !isReturning && pages.hasOther(order)
      if (isAtCart && !isOther && pages.canConfirm?.() !== false) {
        confirmedId = toastId
        hideToasts()
        return appHistory.replace(pages.successPath, { news })
      }
      const confirmation = (
        <div>
          {text}
          {order && <div className="bodySDefault">{pages.writePickup(order)}</div>}
        </div>
      )
      const options = { autoClose: 8000, toastId }
      return void showToast('success', confirmation, CheckCircleFilledIcon, options)
    }
    if (isAtCart && pages.failures.includes(news))
      return appHistory.push(pages.failedPath, { news })
    const isShown = isAtCart && (notesOfCart.includes(news) || pages.showAtCart(news))
    if (!isShown) showToast('error', text, ErrorFilledIcon)
  }
