/*
 * Shows the payment page of an order and takes what the visitor chose there. The tracking id in
 * the URL leads to an order of either cart; a POST of the form sets its status and redirects to
 * the return URL, other methods render the page. Both change the order object that the world
 * holds, so the functions of orderStatus.ts see the result. A fault found on opening the page
 * travels in a hidden field and is thrown only when somebody pays.
 */
import { encode } from 'html-entities'
import { createPage } from './createPage.ts'
import { Fault } from './Fault.ts'
import { aMoment, canBePaid, findUntold, type OrderState } from './orderStatus.ts'
import type { Received } from './readCall.ts'
import { isOffered } from './routes/Order/orders.ts'
import { isOffered as isOfferedInShop } from './routes/Shop.ts'
import { getNow, type World } from './world.ts'

interface Payable {
  order: OrderState
  total: number
  /** Whether it can still be had. */
  isOffered: boolean
  /** All of the same user, in the same cart. */
  orders: OrderState[]
}

/** An order of the food pages or of the shop. */
const findPayable = (world: World, trackingId: string): Payable | undefined => {
  // A user may lack either cart, hence the empty defaults.
  for (const { orders = [], shopOrders = [] } of world.users) {
    const order = orders.find(other => other.trackingId === trackingId)
    if (order) {
      return { order, total: order.totalAmount, isOffered: isOffered(world, order), orders }
    }
    const shopOrder = shopOrders.find(other => other.trackingId === trackingId)
    if (shopOrder) {
      const { total } = shopOrder
      const isLeft = isOfferedInShop(world, shopOrder)
      return { order: shopOrder, total, isOffered: isLeft, orders: shopOrders }
    }
  }
}

/** Why the app should never have led to this page. */
const findFault = (world: World, { order, isOffered, orders }: Payable) => {
  // A dish that went within the last three seconds is not held against the app, which may have led
  // here before it could know.
  const hasJustGone = Date.now() - (world.kitchenChangedAt ?? 0) < aMoment
  const isInVain = !isOffered && !hasJustGone
  return isInVain ? 'This order is paid in vain' : findUntold(world, orders, order)
}

const goBack = "parent.postMessage({ type: 'goback' }, '*'); history.back()"

/** Whoever comes by going back, or loads the page again, was not led here by the app. */
const noteReturn = `addEventListener('pageshow', ({ persisted }) => {
  const [{ type }] = performance.getEntriesByType('navigation')
  if (persisted || type !== 'navigate') document.querySelector('[name=fault]').value = ''
})`

const showEnd = (title: string, address: string) =>
  createPage('Payment', `<h1>${title}</h1><p><a href="${encode(address)}">Continue</a></p>`)

const showOrder = ({ order, total }: Payable, returnUrl: string, { fault = '', error = '' }) => {
  // This has to come before the next check: `canBePaid` is false for a paid order too, which would
  // then lead to "/Cancel".
  if (order.isPaid) return showEnd('This order is paid', `${returnUrl}/Complete`)
  if (!canBePaid(order)) return showEnd('This order can’t be paid any more', `${returnUrl}/Cancel`)
  return createPage(
    'Payment',
    `<h1>Pay ${total.toFixed(2)}</h1>
    <p role="alert">${error}</p>
    <form method="post">
      <input type="hidden" name="total" value="${total}">
      <input type="hidden" name="fault" value="${fault}">
      <button name="outcome" value="Complete">Pay</button>
      <button name="outcome" value="Error">Use a card that is refused</button>
      <button name="outcome" value="Cancel">Cancel</button>
      <button type="button" onclick="${encode(goBack)}">Go back</button>
    </form>
    <script>${noteReturn}</script>`,
  )
}

/** The page of the payment service. It leads back to the app, but tells only the back end what was paid. */
export const paymentPage = (world: World, { method, url, text }: Received) => {
  const { trackingId = '', locale, returnUrl = '' } = Object.fromEntries(url.searchParams)
  const payable = findPayable(world, trackingId)
  if (!payable || !locale || !URL.canParse(returnUrl)) throw new Fault('Who pays for what?')
  const { order, total, isOffered } = payable
  const { openStatus, cancelledStatus } = world.payments
  // Renders the order as it is when called, so any change of status has to be made before.
  const show = (note = {}) => ({ html: showOrder(payable, returnUrl, note) })
  // Stands before the split by method, so that sending the form twice can't pay an order twice.
  if (!canBePaid(order)) return show()
  if (method !== 'POST') {
    // While payments are locked, `isOpened` keeps `takesDraft` from accepting a new draft of this
    // order.
    Object.assign(order, { isOpened: true, status: openStatus ?? order.status })
    return show({ fault: findFault(world, payable) })
  }

  const form = new URLSearchParams(text)
  const outcome = form.get('outcome') ?? ''
  if (outcome === 'Complete') {
    // Empty if nothing was wrong, or if the script of the page cleared it after a reload or a
    // return.
    const fault = form.get('fault')
    if (fault) throw new Fault(fault)
    if (!isOffered) return show({ error: 'This can’t be had any more.' })
    // The form holds the total that was shown. If the order was drafted anew in the meantime, the
    // page appears again with the new price instead of taking the old one.
    if (Number(form.get('total')) !== total) return show({ error: 'Your order has changed.' })
    const placedAt = getNow(world)
    // Until this time `tellStatus` answers "Payment Processing", although the order is already
    // submitted.
    const confirmedAt = placedAt + world.payments.checkingTime
    Object.assign(order, { status: 'Submitted', isPaid: true, placedAt, confirmedAt })
  }
  // This status is still payable, so the visitor can try again with the same order.
  if (outcome === 'Error') order.status = 'Payment Error'
  if (outcome === 'Cancel') order.status = cancelledStatus ?? order.status
  return { location: `${returnUrl}/${outcome}` }
}
