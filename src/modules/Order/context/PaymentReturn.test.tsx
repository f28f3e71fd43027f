/*
 * Checks where someone ends up after the payment page, with a fake back end that supplies the
 * order history. Each case depends on three things: whether this device knows the order, the word
 * at the end of the address, and whether the site has the order service. The tests visit the
 * return page twice in one session, and the second visit is the one that counts.
 */
import { expect, test } from 'vitest'
import { Route } from 'wouter'
import { openModule } from '@/components/gallery/openModule'
import { formatDay } from '@/helpers/dates/formatDay'
import { fakeBackEnd, json } from '@/helpers/fetch/fakeBackEnd'
import { appHistory } from '@/helpers/navigation/appHistory'
import { store } from '@/helpers/store/store'
import { pagePaths } from '../config'
import type { SentOrder } from '../types/SentOrder'
import PaymentReturn from './PaymentReturn'

const Page = () => <Route path={pagePaths.Checkout} component={PaymentReturn} />
/**
 * A function, because polling has to read the path afresh each time.
 */
const getPath = () => appHistory.location.pathname
const food = ['Food.Order']
const paid = [{ orderId: 5, status: 'Submitted', isPaid: true }]

const address = { siteId: 'campus', date: formatDay(new Date()) }
const order: SentOrder = {
  ...address,
  trackingId: 'cart',
  orderId: 5,
  status: 'unpaid',
  way: 'online',
  draft: { orderId: 5, total: 4, promotionName: '', promotionalDiscountForItems: [] },
  cart: {
    ...address,
    facilityId: 'ponton',
    menuId: 7,
    moment: 'Lunch',
    submissionTrackingId: 'cart',
    menuPortionItems: [],
  },
}

/** What the history of the site has, and the page that opens in the end. */
test.for<
  [what: string, isKnown: boolean, word: string, site: string[], orders: object[], path: string]
>([
  ['an order that nobody has made', false, 'Complete', food, [], '/home'],
  ['one of another device', false, 'Complete', food, paid, '/order/history/5'],
  ['one that is paid', true, 'success', food, paid, '/order/success'],
  ['one of another device, at a site that takes no orders', false, 'Complete', [], paid, '/home'],
  ['one that was cancelled', true, 'Cancel', food, [], '/order/cart'],
  [
    'one that was cancelled here, and paid in another window',
    true,
    'Cancel',
    food,
    paid,
    '/order/success',
  ],
  ['one whose card was refused', true, 'Error', food, [], '/order/fail'],
  [
    'one that is paid by somebody whose site takes no orders now',
    true,
    'Complete',
    [],
    paid,
    '/home',
  ],
])(
  'the payment page leads back to the place of %s',
  async ([, isKnown, word, names, orders, path]) => {
    // The first visit is for order 4, which is in no history and not known here, so it ends at
    // /home. Waiting for that keeps it from being confused with the second visit, which may end at
    // /home too.
    fakeBackEnd({ 'GET /v1/order/history': json([]) })
    const services = names.map(name => ({ name }))
    await openModule(Page, '/order/checkout/4/Complete', { site: 'campus', services })
    await expect.poll(getPath).toBe('/home')
    // This makes order 5 one that the device itself has sent; without it, the order is known from
    // the history at most.
    if (isKnown) store.dispatch({ type: 'ORDER_LEFT', cart: 'Order', order })
    fakeBackEnd({ 'GET /v1/order/history': json(orders) })
    appHistory.push(`/order/checkout/5/${word}`)
    await expect.poll(getPath).toBe(path)
    // This compares the arrays themselves: the cases that share the constant are checked for
    // having no open order left, while a copy with the same content would skip the check.
    if (isKnown && orders === paid)
      await expect.poll(() => store.getState().Order?.openOrders).toEqual([])
  },
)

test('whoever goes back from the news that their card was refused is at the cart at once', async () => {
  fakeBackEnd({ 'GET /v1/order/history': json([]) })
  const services = food.map(name => ({ name }))
  await openModule(Page, '/order/checkout/4/Complete', { site: 'campus', services })
  await expect.poll(getPath).toBe('/home')
  store.dispatch({ type: 'ORDER_LEFT', cart: 'Order', order })
  appHistory.push('/order/checkout/5/Error')
  await expect.poll(getPath).toBe('/order/fail')
  // The step back must reach the cart and not stop at the checkout address, which would send the
  // user on to the refusal again.
  appHistory.goBack()
  await expect.poll(getPath, { timeout: 2000 }).toBe('/order/cart')
})
