import { encode } from 'html-entities'
import { createPage } from './createPage.ts'
import { Fault } from './Fault.ts'
import type { Received } from './readCall.ts'
import { getNow, type World } from './world.ts'

interface Payable {
  total: number
  isPaid: boolean
  pay: () => void
  refuse: () => void
}

/** An order of the food pages or of the shop. */
const findPayable = (world: World, trackingId: string): Payable | undefined => {
  const order = world.users
    .flatMap(({ orders = [] }) => orders)
    .find(other => other.trackingId === trackingId)
  if (order) {
    return {
      total: order.totalAmount,
      isPaid: order.isPaid,
      pay: () => Object.assign(order, { status: 'Submitted', isPaid: true, paidAt: getNow(world) }),
      refuse: () => Object.assign(order, { status: 'Payment Error' }),
    }
  }
  const shopOrder = world.users
    .flatMap(({ shopOrders = [] }) => shopOrders)
    .find(other => other.trackingId === trackingId)
  return (
    shopOrder && {
      total: shopOrder.total,
      isPaid: shopOrder.placedAt !== undefined,
      pay: () => Object.assign(shopOrder, { placedAt: getNow(world) }),
      refuse: () => {},
    }
  )
}

const goBack = "parent.postMessage({ type: 'goback' }, '*'); history.back()"

const showOrder = ({ total, isPaid }: Payable, returnUrl: string, error = '') =>
  createPage(
    'Payment',
    isPaid
      ? `<h1>This order is paid</h1><p><a href="${encode(`${returnUrl}/Complete`)}">Continue</a></p>`
      : `<h1>Pay ${total.toFixed(2)}</h1>
    <p role="alert">${error}</p>
    <form method="post">
      <input type="hidden" name="total" value="${total}">
      <button name="outcome" value="Complete">Pay</button>
      <button name="outcome" value="Error">Use a card that is refused</button>
      <button name="outcome" value="Cancel">Cancel</button>
      <button type="button" onclick="${encode(goBack)}">Go back</button>
    </form>`,
  )

/** The page of the payment service. It leads back to the app, but tells only the back end what was paid. */
export const paymentPage = (world: World, { method, url, text }: Received) => {
  const { trackingId = '', locale, returnUrl = '' } = Object.fromEntries(url.searchParams)
  const order = findPayable(world, trackingId)
  if (!order || !locale || !URL.canParse(returnUrl)) throw new Fault('Who pays for what?')
  if (method !== 'POST') return { html: showOrder(order, returnUrl) }

  const form = new URLSearchParams(text)
  const outcome = form.get('outcome') ?? ''
  if (order.isPaid) throw new Fault('This order is paid twice')
  if (outcome === 'Complete' && Number(form.get('total')) !== order.total) {
    return { html: showOrder(order, returnUrl, 'Your order has changed.') }
  }
  if (outcome === 'Complete') order.pay()
  if (outcome === 'Error') order.refuse()
  return { location: `${returnUrl}/${outcome}` }
}
