/*
 * Runs the shop in a real browser page against a fake back end, from the clicks of a user to the
 * messages shown. Most cases set the answers, open a page through open or openCart, and then act
 * on it; calling fakeBackEnd again in the middle changes what the back end says from there on. The
 * store, the settings and the history are shared with the running app, so tests also read them or
 * dispatch to them directly. Where timers are faked, they are made real again before the last
 * expectations, which need real time to wait.
 */
import { ToastContainer } from 'react-toastify'
import { beforeAll, expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { openModule } from '@/components/gallery/openModule'
import { formatDay } from '@/helpers/dates/formatDay'
import { fakeBackEnd, holdAnswer, json, status } from '@/helpers/fetch/fakeBackEnd'
import { appHistory } from '@/helpers/navigation/appHistory'
import { sliceRestored } from '@/helpers/persistence/restorable'
import { withReducer } from '@/helpers/persistence/withReducer'
import { settings } from '@/helpers/settings/settings'
import { store } from '@/helpers/store/store'
import { takeTurn } from '@/helpers/turns/takeTurn'
import { noFacilities } from '@/modules/Facilities/api/noFacilities'
import { provideCampus } from '@/modules/Facilities/mockResponse/provideCampus'
import { moduleId } from '../config'
import { getCurrentSiteCart } from '../helpers/getCurrentSiteCart'
import { getSubCarts } from '../helpers/getSubCarts'
import { shopReducer } from '../reducers/shopReducer'
import { fakeShopItem } from '../types/fakeShopItem'
import { keptFields } from '../types/keptFields'
import type { CartChange } from '../types/ShopAction'
import Shop from './Shop'
import { ShopProductsListContainer } from './ShopProductsListContainer'

beforeAll(provideCampus)

const siteId = 'rivage-campus'
/**
 * Today, because the cart's heading is expected to begin with "Today" and the time slots must
 * belong to the same day as the dish.
 */
const strDate = formatDay(new Date())
const getMenu = 'GET /v3/facilities/le-ponton/menu'
const getSpots = 'GET /v3/orders/pickupspots'
const getSlots = 'GET /v3/orders/timeslots'
const postDraft = 'POST /v3/orders/drafts'
const getStatus = 'GET /v3/orders/submissionstatus'

/**
 * Soup alone has no category, which puts it into the section labelled as special. The fields come
 * last, so a test can add modifiers or override what is set here.
 */
const dish = (name: string, fields: object = {}) => ({
  id: name,
  name,
  isOrderable: true,
  category: name === 'Soup' ? '' : 'Salads',
  ...fields,
})
/**
 * The group is not marked as required. Its value 11 is seen again in the address of a cart line.
 */
const sizes = { modifierId: 1, name: 'Size', values: [{ valueId: 11, name: 'Large' }] }
/**
 * One menu with one meal and one unnamed section. The id 7 is what other tests name as menuId.
 */
const createMenu = (items: object[]) =>
  json({ menus: [{ id: '7', dayparts: [{ name: 'dailyMenu', sections: [{ name: '', items }] }] }] })
/**
 * The answers when all goes well. Tests spread them and replace single entries, so a change here
 * reaches nearly all of them.
 */
const answers = {
  [getMenu]: createMenu([dish('Greek salad'), dish('Soup'), dish('Poke', { modifiers: [sizes] })]),
  [getSpots]: json({ pickupSpots: [{ id: 'a', name: 'Counter' }] }),
  [getSlots]: json({ timeSlots: [{ id: 'b', time: `${strDate}T12:00:00` }] }),
  // A function, since the body of a Response can be read only once and drafts are posted
  // repeatedly. The total of 8 is the price that later answers are compared with.
  [postDraft]: () => Response.json({ orderId: 5, total: 8 }, { status: 201 }),
  [getStatus]: json({ status: 'Submitted' }),
}

/**
 * A string matches a part of the name, regardless of case: "Submit order" also finds the button
 * while a dash stands behind it. Only a pattern that ends in $ waits for the price.
 */
const button = (name: string | RegExp) => page.getByRole('button', { name })
/** As long as the price isn't known, a dash stands behind it, and it does nothing. */
const orderButton = () => button(/Submit order$/)
const tile = (name: string) => page.getByRole('listitem').filter({ hasText: name })
/**
 * Goes past the page straight to the store, so the site has to be added here.
 */
const change = (action: CartChange) => store.dispatch({ ...action, siteId })

/**
 * Messages that appear beside a page, rather than as one, need this container to be seen.
 */
const ShopWithToasts = () => (
  <>
    <Shop />
    <ToastContainer />
  </>
)

/**
 * The way to pay is a setup option of the service: by default at pickup, or "merchant" for tests
 * of online payment.
 */
const open = async (path: string, wayToPay = 'paymentOnPickup') => {
  const setupOptions = [{ name: wayToPay, value: 'true' }]
  await openModule(ShopWithToasts, path, {
    site: siteId,
    services: [{ name: 'Retail', setupOptions }],
  })
}
/**
 * Opens an empty cart first and puts a soup in only once the page is seen to be there. It returns
 * when the line is shown, which does not mean that its price is known: tests that need that wait
 * for the order button.
 */
const openCart = async (options = {}, fields = {}, wayToPay?: string) => {
  await open('/shop/cart', wayToPay)
  await expect.element(page.getByText('The cart is empty.')).toBeVisible()
  // The same parts as in the menu's soup, joined like Soup|le-ponton|day|dailyMenu. With another
  // id the dish would not be found on the menu and would count as no longer available.
  const id = ['Soup', 'le-ponton', strDate, 'dailyMenu'].join('|')
  const offer = { id, strDate, facilityId: 'le-ponton', moment: 'dailyMenu' } as const
  change({ type: 'CART_ADD_ITEM', menuItem: fakeShopItem({ ...offer, ...fields }), options })
  await expect.element(page.getByText('Today, from Le Ponton, daily menu')).toBeVisible()
}

test('a meal keeps its capital within a German title', async () => {
  await openCart()
  // The language changes while the cart is open; leaving and coming back makes the page render
  // anew in German.
  store.dispatch({ type: 'APPLY_LANGUAGE', code: 'de-DE' })
  appHistory.push('/shop')
  appHistory.push('/shop/cart')
  await expect.element(page.getByText(/Le Ponton, \p{Lu}/u)).toBeVisible()
})

test('special dishes have a place of their own, and are counted where they are', async () => {
  fakeBackEnd(answers)
  await open('/shop')
  // The sections are collapsible, so the soup's tile can be reached only after its section is
  // opened.
  await button('special').click()
  const soup = tile('Soup')
  await soup.getByRole('button', { name: 'add one' }).click()
  await soup.getByRole('button', { name: 'add one' }).click()
  // The count stands right before the label, without a space. Two portions of one dish make 2,
  // although the cart has a single line.
  await expect.element(button(/Basket/)).toHaveTextContent('2Basket')
  await soup.getByRole('button', { name: 'remove one' }).click()
  await soup.getByRole('button', { name: 'remove one' }).click()
  // The button is there only for a count above 0, so it goes with the last portion.
  await expect.element(button(/Basket/)).not.toBeInTheDocument()
})

test('a dish or an order that is open when its reader goes to another shop is no dead end', async () => {
  // Only the campus has a facility. The reducer returns this same object for whatever action, so
  // no fetch can add one for the other site.
  const facilities = { data: {}, list: { [siteId]: ['le-ponton'] } }
  const ShopOfCampus = withReducer('Facilities', () => facilities, {})(Shop)
  const orders = [{ orderId: 5, status: 'Submitted', orderItems: [{ name: 'Soup', quantity: 1 }] }]
  fakeBackEnd({
    ...answers,
    'GET /v3/orders': ({ query }) =>
      Response.json({ orders: query.siteId === siteId ? orders : [] }),
  })
  // The order is known at the campus only, as the fake answers any other siteId with an empty
  // list.
  const { enterSite } = await openModule(ShopOfCampus, '/shop/order/5', { site: siteId })
  await expect.element(page.getByText(/Soup/)).toBeVisible()
  enterSite('Camp')
  await expect.poll(() => appHistory.location.pathname).toBe('/shop/orders')

  // Back to the campus, for the same question about the page of a dish.
  enterSite(siteId)
  appHistory.push('/shop')
  await page.getByRole('link', { name: 'Greek salad' }).click()
  await expect.element(button('Add to cart')).toBeVisible()
  enterSite('Camp')
  await expect.element(page.getByText('You are now at Camp')).toBeVisible()
  expect(appHistory.location.pathname).toBe('/shop/products')
})

test('a site without restaurants says so, instead of loading for ever', async () => {
  // Mounts the list container alone with its own reducer, so that the absence of facilities can be
  // passed in directly.
  const List = withReducer(
    'Shop',
    shopReducer,
    keptFields,
  )(() => (
    <ShopProductsListContainer
      facilities={noFacilities}
      settings={{ searchString: '' }}
      onSettingsChange={() => {}}
    />
  ))
  await openModule(List, '/shop/products')
  await expect.element(page.getByText('did not return any result')).toBeVisible()
})

test('a plus beside a dish with options asks which one is meant', async () => {
  fakeBackEnd(answers)
  await open('/shop')
  const plus = tile('Poke').getByRole('button', { name: 'add one' })
  // With no Poke in the cart there is nothing to ask about yet: the first plus leads straight to
  // the choice of options.
  await plus.click()
  await button(/Large - add one/).click()
  await button(/^Add to cart/).click()
  // The id of the new line ends in its options: value 11 chosen once gives 11=1.
  expect(decodeURIComponent(appHistory.location.pathname)).toMatch(/cartItem\/.*&&11=1$/)
  // One step back is enough to reach the list, because adding replaces the address of the dish
  // with that of its line instead of pushing a new one.
  appHistory.goBack()
  await plus.click()
  await expect.element(page.getByText('This item is customizable')).toBeVisible()
  await button('Add new version').click()
  await expect.element(button(/^Add to cart/)).toBeVisible()
})

// The second answer has the body of a good one but is made without the status 201, so a total in
// the body is not enough to count as a price.
test.for([
  ['was refused', status(500)],
  ['has no draft', json({ orderId: 5, total: 8 })],
] as const)('an order whose price %s can’t be placed before it has one', async ([, answer]) => {
  fakeBackEnd({ ...answers, [postDraft]: answer })
  await openCart()
  await expect.element(button('Retry')).toBeVisible()
  // The string would match the button with a dash too, so this proves that there is none at all.
  expect(button('Submit order').query()).toBeNull()
  fakeBackEnd(answers)
  await button('Retry').click()
  await orderButton().click()
  await expect.element(page.getByText('Thank You')).toBeVisible()
})

test('places that can’t be read can be asked for again, and are not none', async () => {
  fakeBackEnd({ ...answers, [getSlots]: status(500) })
  await openCart()
  // A failed reading has to look different from a list without times: it gives an alert and a way
  // to retry.
  await expect.element(page.getByRole('alert')).toHaveTextContent('Something went wrong')
  // No time is chosen yet, so the click brings up the request for one instead of an order.
  await button('Submit order').click()
  await expect.element(page.getByText('Please select pickup information.')).toBeVisible()
  await button('Ok').click()
  fakeBackEnd(answers)
  await button('Retry').click()
  await expect.element(page.getByLabelText('Pickup time')).toHaveDisplayValue('12:00 PM')
})

/** Prices every order, and answers like this to one that is to be placed. */
const placeWith =
  (answer: () => Response | Promise<Response>) =>
  ({ body }: { body: unknown }) =>
    (body as { isCheckoutCall: boolean }).isCheckoutCall ? answer() : answers[postDraft]()

test('an order whose answer got lost is asked about before anybody hears of a failure', async () => {
  // Response.error() is a failure of the network, which leaves open whether the order arrived.
  // Only pricing gets a normal answer. The status says Submitted, and that decides.
  fakeBackEnd({ ...answers, [postDraft]: placeWith(() => Response.error()) })
  await openCart()
  await orderButton().click()
  await expect.element(page.getByText('Thank You')).toBeVisible()
})

test('what is refused because it has arrived before is confirmed, also if nobody can say so at first', async () => {
  const refused = { ...answers, [postDraft]: placeWith(status(409)) }
  // The refusal alone proves nothing either way, and the status can't be read, so the order stays
  // unconfirmed for now.
  fakeBackEnd({ ...refused, [getStatus]: status(500) })
  await openCart()
  await orderButton().click()
  await expect.element(page.getByText('could not be confirmed')).toBeVisible()
  fakeBackEnd(refused)
  // Nothing is clicked after the answers change: the page has to ask again by itself, hence the
  // longer wait of up to 10 seconds.
  await expect.element(page.getByText('Thank You'), { timeout: 10_000 }).toBeVisible()
})

test('while an order hangs on its way, nobody says that it was not sent', async () => {
  // The request to place the order stays without an answer until held.send is called, while
  // pricing goes on as usual.
  const held = holdAnswer()
  const hanging = { ...answers, [postDraft]: placeWith(held.answer) }
  const calls = fakeBackEnd({ ...hanging, [getStatus]: json({ status: 'Draft' }) })
  await openCart()
  // The price must be there before the timers are faked, or the button might never become ready.
  await expect.element(orderButton()).toHaveAttribute('aria-busy', 'false')
  vi.useFakeTimers({ toFake: ['setTimeout'] })
  await orderButton().click()
  // The clock may move only when the requests are out. Otherwise the 12 seconds could pass before
  // the order is on its way at all.
  await expect.poll(() => calls.filter(({ name }) => name === postDraft)).toHaveLength(3)
  await vi.advanceTimersByTimeAsync(12_000)
  vi.useRealTimers()
  await expect.element(page.getByText('isn’t confirmed yet')).toBeVisible()
  // From now on the status is Submitted again, and the held request gets its answer as well.
  fakeBackEnd(hanging)
  held.send(answers[postDraft]())
  await expect.element(page.getByText('Thank You')).toBeVisible()
})

test('who looks at a dish of the cart while it is ordered hears there what has become of it', async () => {
  const held = holdAnswer()
  fakeBackEnd({ ...answers, [postDraft]: placeWith(held.answer) })
  await openCart()
  await orderButton().click()
  await tile('Soup').getByRole('link').click()
  // Remembered before the answer comes, to prove that the news appears beside the dish and does
  // not lead away from it.
  const { pathname } = appHistory.location
  held.send(answers[postDraft]())
  await expect.element(page.getByText('Your order is now confirmed')).toBeVisible()
  expect(appHistory.location.pathname).toBe(pathname)
})

test.for([
  ['changed', false, 'Nothing was ordered'],
  ['ordered', true, 'Thank You'],
] as const)(
  'who orders what another window has just %s hears of it',
  async ([, isPlaced, text]) => {
    fakeBackEnd(answers)
    await openCart()
    // The draft needs its answer first, as the order can't be submitted without a price.
    await expect.poll(() => store.getState().Shop?.draftOrders[0]?.answer).toBeDefined()
    // Holding the turn of the module plays the other window. The order clicked inside has to wait,
    // and when its turn comes the restored state already has an empty cart.
    takeTurn(moduleId, async () => {
      await button('Submit order').click()
      const { Shop } = store.getState()
      const trackingId = Shop?.draftOrders[0]?.submissionTrackingId
      // With the tracking id of this very order the state says that it was placed, so thanks are
      // due. Without it the cart has merely changed, and nothing was ordered.
      const placed = isPlaced ? { trackingId } : undefined
      store.dispatch(sliceRestored('Shop', { ...Shop, cart: {}, placed }))
    })
    await expect.element(page.getByText(text)).toBeVisible()
  },
)

test('a total is asked for anew when the cart is opened, and after another window has tried to order', async () => {
  const calls = fakeBackEnd({ ...answers, [getStatus]: json({ status: 'Draft' }) })
  // Counts all drafts since the test began, as calls is not emptied in between: 1 on opening, 2
  // after coming back, 3 after the other window.
  const expectDrafts = (count: number) =>
    expect.poll(() => calls.filter(({ name }) => name === postDraft)).toHaveLength(count)
  await openCart()
  await expectDrafts(1)
  appHistory.push('/shop/order/failed')
  await button('To cart').click()
  await expectDrafts(2)
  await expect.element(orderButton()).toBeVisible()
  // Stands for an attempt made elsewhere: the id is not one that this page has given out.
  store.dispatch({ type: 'ORDER_DRAFT_POSTING', menuId: '7', strDate, submissionTrackingId: 'a' })
  await expectDrafts(3)
})

test('a refused order says so, and leaves all in the cart', async () => {
  // The draft itself is accepted with 201. The refusal comes from the status, so a good answer to
  // the post must not be taken for a confirmation.
  fakeBackEnd({ ...answers, [getStatus]: json({ status: 'Rejected' }) })
  await openCart()
  await orderButton().click()
  await expect.element(page.getByText('was turned down')).toBeVisible()
  await button('To cart').click()
  await expect.element(tile('Soup')).toBeVisible()
  await expect.element(orderButton()).toBeVisible()
})

test('who has closed the page just after an order left hears that it was confirmed', async () => {
  // The first question is answered with Draft, each later one with Submitted, once the list has
  // run empty.
  const states = ['Draft']
  const answerStatus = () => Response.json({ status: states.shift() ?? 'Submitted' })
  const calls = fakeBackEnd({ ...answers, [getStatus]: answerStatus })
  await openCart()
  await expect.element(orderButton()).toHaveAttribute('aria-busy', 'false')
  // Empties the same array that the fake back end fills, so that only what happens from here on is
  // counted.
  calls.length = 0
  const { submissionTrackingId: trackingId = '' } = store.getState().Shop?.draftOrders[0] ?? {}
  const [subCart] = getSubCarts(getCurrentSiteCart())
  const ids = { trackingId, siteId, date: strDate }
  const order = { ...ids, status: 'unknown', way: 'later', subCart } as const
  // Date is faked along with setTimeout, so that a wait measured by the clock passes together with
  // the timers.
  vi.useFakeTimers({ toFake: ['setTimeout', 'Date'] })
  store.dispatch({ type: 'ORDER_LEFT', cart: moduleId, order })
  await expect.poll(() => calls.length).toBe(1)
  // The first question brought no decision; within these 5 seconds it must be asked again.
  await vi.advanceTimersByTimeAsync(5000)
  vi.useRealTimers()
  await expect.element(page.getByText('Thank You')).toBeVisible()
  // Asking is all that may happen to an order that has left: posting it anew could order twice.
  expect(calls.map(({ name }) => name)).not.toContain(postDraft)
})

test('a dish that has left the menu is named and can be taken out', async () => {
  // The menu that is read has no soup any more, while the cart still gets one.
  const calls = fakeBackEnd({ ...answers, [getMenu]: createMenu([dish('Poke')]) })
  await openCart()
  await expect.element(page.getByText('Soup is no longer available.')).toBeVisible()
  expect(button('Submit order').query()).toBeNull()
  // Opening the cart may have posted drafts; what counts is that removing the last dish posts
  // none.
  calls.length = 0
  // The anchors keep out buttons whose name merely contains the word.
  await button(/^Remove$/).click()
  await expect.element(page.getByText('The cart is empty.')).toBeVisible()
  expect(calls.map(({ name }) => name)).not.toContain(postDraft)
})

test('an option that has left the menu is chosen again before anything is ordered', async () => {
  // The group is required and now offers only value 12, while the line in the cart was made with
  // 11. The old choice is dropped and nothing takes its place until the user chooses.
  const bread = { modifierId: 1, name: 'Bread', selectionLimit: 1, isRequired: true }
  const soup = dish('Soup', { modifiers: [{ ...bread, values: [{ valueId: 12, name: 'Rye' }] }] })
  fakeBackEnd({ ...answers, [getMenu]: createMenu([soup]) })
  await openCart({ 11: 1 })
  await button('Choose again').click()
  // Too early on purpose: with a required group still open, this has to name the group instead of
  // leaving the page.
  await button('View in cart').click()
  await expect.element(page.getByText('Bread is a required field.')).toBeVisible()
  await button('Ok').click()
  await page.getByRole('radio', { name: 'Rye' }).click()
  await button('View in cart').click()
  await expect.element(page.getByText('Rye x1')).toBeVisible()
  await orderButton().click()
  await expect.element(page.getByText('Thank You')).toBeVisible()
})

// Both are compared with the total of 8 shown first: 9 stops the order, while 0 goes through.
test.for([
  ['dearer', 9, 'Your order would cost more now'],
  ['free', 0, 'Thank You'],
] as const)('what has become %s since it was shown is not paid unseen', async ([, total, text]) => {
  settings.USE_PAYMENT_MODULE = 'true'
  fakeBackEnd(answers)
  await openCart({}, {}, 'merchant')
  const order = button(/Checkout these items$/)
  // Waits for the price of 8 before the answers change. Otherwise the new total would be the first
  // one seen, and nothing would have changed.
  await expect.element(order).toHaveAttribute('aria-busy', 'false')
  const answer = () => Response.json({ orderId: 5, total }, { status: 201 })
  const calls = fakeBackEnd({ ...answers, [postDraft]: answer })
  await order.click()
  await expect.element(page.getByText(text)).toBeVisible()
  const drafts = calls.map(({ body }) => body as { paymentOnPickup?: boolean } | undefined)
  // An order that costs nothing has nothing to pay online, so it is placed once as if paid at
  // pickup. At a total of 9 no such request may go out.
  expect(drafts.filter(body => body?.paymentOnPickup)).toHaveLength(total ? 0 : 1)
})

test('a time that is taken by now is named, and asked for again', async () => {
  fakeBackEnd(answers)
  await open('/shop/cart')
  const spot = { id: 'a', name: 'Counter' }
  // A time kept from before, which is not among those offered: the back end has only 12:00.
  const choice = { menuId: '7', strDate, spot, time: '11:30:00', slotId: 'old' }
  await expect.element(page.getByText('The cart is empty.')).toBeVisible()
  change({ type: 'PICKUP_OPTION_SET', choice })
  const menuItem = fakeShopItem({ strDate, facilityId: 'le-ponton' })
  change({ type: 'CART_ADD_ITEM', menuItem, options: {} })
  // The dot accepts whichever kind of space the time format puts before AM.
  await expect.element(page.getByText(/^11:30.AM is no longer available/)).toBeVisible()
  await page.getByLabelText('Pickup time').selectOptions('12:00 PM')
  await expect.element(page.getByText('is no longer available. Please')).not.toBeInTheDocument()

  // The phone was in a pocket for a while.
  const held = holdAnswer()
  // The new reading is held back to see the field in between: disabled, but still with the time
  // chosen before.
  fakeBackEnd({ ...answers, [getSlots]: held.answer })
  // Two minutes later by the clock. The visibility event then makes the page read the times again.
  vi.spyOn(Date, 'now').mockReturnValue(Date.now() + 120_000)
  document.dispatchEvent(new Event('visibilitychange'))
  await expect.element(page.getByLabelText('Pickup time')).toBeDisabled()
  await expect.element(page.getByLabelText('Pickup time')).toHaveDisplayValue('12:00 PM')
  held.send(Response.json({ timeSlots: [{ id: 'c', time: 'T13:00:00' }] }))
  await expect.element(page.getByText(/^12:00.PM is no longer available/)).toBeVisible()
})

test('a time that has passed since the cart was opened is not ordered', async () => {
  fakeBackEnd(answers)
  await openCart()
  await expect.element(page.getByLabelText('Pickup time')).toHaveDisplayValue('12:00 PM')
  await expect.element(orderButton()).toHaveAttribute('aria-busy', 'false')
  // The click makes the page read the times once more before it orders. Held back, the answer
  // arrives after the click and no longer has 12:00.
  const held = holdAnswer()
  const calls = fakeBackEnd({ ...answers, [getSlots]: held.answer })
  await orderButton().click()
  held.send(Response.json({ timeSlots: [{ id: 'c', time: 'T13:00:00' }] }))
  await expect.element(page.getByText(/^12:00.PM is no longer available/)).toBeVisible()
  await expect.element(page.getByLabelText('Pickup time')).toHaveFocus()
  // The order must have stopped before its placing: posts that only ask for a price are allowed.
  expect(calls).not.toContainEqual(
    expect.objectContaining({ body: expect.objectContaining({ isCheckoutCall: true }) }),
  )
  // Trying again without a new time gives the message, and closing that has to put the focus back
  // on the field to be filled in.
  await button('Submit order').click()
  await button('Ok').click()
  await expect.element(page.getByLabelText('Pickup time')).toHaveFocus()
  await page.getByLabelText('Pickup time').selectOptions('01:00 PM')
  await orderButton().click()
  await expect.element(page.getByText('Thank You')).toBeVisible()
})

test('times that can’t be read a last time keep nobody from ordering', async () => {
  fakeBackEnd(answers)
  await openCart()
  await expect.element(orderButton()).toHaveAttribute('aria-busy', 'false')
  // Fails only the last check of the times. The choice of 12:00 was valid when it was read, and
  // the back end still has its say about the order.
  fakeBackEnd({ ...answers, [getSlots]: status(500) })
  await orderButton().click()
  await expect.element(page.getByText('Thank You')).toBeVisible()
})

test('a payment that was left is not gone on with after the menu has become dearer', async () => {
  settings.USE_PAYMENT_MODULE = 'true'
  fakeBackEnd(answers)
  await openCart({}, {}, 'merchant')
  const order = button(/Checkout these items$/)
  await expect.element(order).toHaveAttribute('aria-busy', 'false')
  const { submissionTrackingId: trackingId = '', answer } =
    store.getState().Shop?.draftOrders[0] ?? {}
  const [subCart] = getSubCarts(getCurrentSiteCart())
  // Also tells the type checker that there is a sub-cart from here on.
  if (!subCart) throw new Error('The cart is empty')
  const [line] = subCart.items
  // Any real price is above -1, so the dish in the cart is dearer than in the order that was left,
  // whatever fakeShopItem charges.
  const cheaper = { ...line, menuItem: { ...line.menuItem, consumerPrice: -1 } }
  const left = { trackingId, siteId, date: strDate, status: 'unpaid', way: 'online' } as const
  store.dispatch({
    type: 'ORDER_LEFT',
    cart: moduleId,
    order: { ...left, answer, subCart: { ...subCart, items: [cheaper] } },
  })
  fakeBackEnd({
    ...answers,
    [getStatus]: json({ status: 'Draft' }),
    // Refuses whatever names the left order's tracking id, wherever in the body it stands, and
    // prices all else. Going on with the old payment is thus impossible, and the user is asked
    // instead.
    [postDraft]: ({ body }) =>
      JSON.stringify(body).includes(trackingId) ? status(409)() : answers[postDraft](),
  })
  await order.click()
  await expect.element(button('Order once more')).toBeVisible()
})

test('what is counted down to nothing is neither priced nor ordered', async () => {
  const calls = fakeBackEnd(answers)
  await openCart()
  await expect.element(orderButton()).toHaveAttribute('aria-busy', 'false')
  // On the cart page the line stays at 0, which is why it can be counted up again below.
  await button('remove one').click()
  // Without a price the button is found by the string only. The click must do nothing, as
  // openOrders shows at the end.
  await button('Submit order').click()
  await button('add one').click()
  await expect.element(orderButton()).toHaveAttribute('aria-busy', 'false')
  // Covers the whole test, including the time at 0: an empty orderList would mean that nothing was
  // sent to be priced.
  const drafts = calls.filter(({ name }) => name === postDraft)
  expect(drafts).not.toContainEqual(
    expect.objectContaining({ body: expect.objectContaining({ orderList: [] }) }),
  )
  expect(store.getState().Shop?.openOrders).toBeUndefined()
})

// The first path names a dish by an id in which %7C is the encoded |. The last has no outcome in
// its history state, so it is redirected to the list of orders, which is empty here.
test.for([
  ['/shop/menuItem/pie%7Cle-ponton%7C2027-01-01%7Clunch', 'Go to home'],
  ['/shop/order/9', 'Go to home'],
  ['/shop/order/success', "You haven't ordered anything yet."],
] as const)('%s names something that is not there', async ([path, text]) => {
  fakeBackEnd({ ...answers, 'GET /v3/orders': json({ orders: [] }) })
  await open(path)
  await expect.element(page.getByText(text)).toBeVisible()
})
