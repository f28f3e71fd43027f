/*
 * Plays the return from a payment page, with faked answers but the app's own store and history.
 * Each case opens the page for order 4 first, may then put an unpaid order 5 into the store, and
 * goes to the path of order 5 with new answers.
 */
import { expect, test } from 'vitest'
import { Route } from 'wouter'
import { openModule } from '@/components/gallery/openModule'
import { formatDay } from '@/helpers/dates/formatDay'
import { fakeBackEnd, json } from '@/helpers/fetch/fakeBackEnd'
import { appHistory } from '@/helpers/navigation/appHistory'
import { store } from '@/helpers/store/store'
import { pagePaths } from '../config'
import PaymentReturn from './PaymentReturn'

const Page = () => <Route path={pagePaths.Checkout} component={PaymentReturn} />
const getPath = () => appHistory.location.pathname
const menus = ['Food.Menus']

/** What the history of the site has, and the page that opens in the end. */
test.for<[what: string, isKnown: boolean, site: string[], id: number, path: string]>([
  ['an order that nobody has made', false, menus, 9, '/home'],
  ['one of another device', false, menus, 5, '/shop/order/5'],
  ['one that is paid', true, menus, 5, '/shop/order/success'],
  ['one that is paid by somebody whose site has no shop', true, [], 5, '/home'],
])('the payment page leads back to the place of %s', async ([, isKnown, site, id, path]) => {
  fakeBackEnd({ 'GET /v3/orders': json({ orders: [] }) })
  const services = site.map(name => ({ name }))
  await openModule(Page, '/shop/checkout/4/Complete', { site: 'camp', services })
  // Order 4 is in no list, so it ends here. The first visit has to be over before the store and
  // the answers change, or it could meet those of the second.
  await expect.poll(getPath).toBe('/home')
  if (isKnown) {
    const order = { trackingId: 'a', orderId: 5, siteId: 'camp' }
    const date = formatDay(new Date())
    store.dispatch({
      type: 'ORDER_LEFT',
      cart: 'Shop',
      order: { ...order, date, status: 'unpaid', way: 'online' },
    })
  }
  // With id 9 the list lacks order 5, and so the first case ends at home.
  fakeBackEnd({
    'GET /v3/orders': json({ orders: [{ orderId: id, status: 'Submitted' }] }),
    'GET /v3/orders/submissionstatus': json({ status: 'Submitted' }),
  })
  appHistory.push(`/shop/checkout/5/Complete`)
  await expect.poll(getPath).toBe(path)
  // An order that was put into the store has to be gone from it in the end.
  await expect.poll(() => store.getState().Shop?.openOrders ?? []).toHaveLength(0)
})
