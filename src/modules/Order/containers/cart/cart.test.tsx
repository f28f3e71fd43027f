/*
 * Drives the order module in a real browser against a faked back end, and checks what the user
 * reads, where they are led and which requests go out. A test usually sets the answers, opens a
 * cart with one item, and then calls `fakeBackEnd` again, which changes the answers and starts a
 * new list of calls. Orders on their way are imitated by dispatching to the shared store. Waiting
 * for the button to be enabled or no longer busy matters, for only then is there a draft to send
 * or order.
 */
import { parse } from 'valibot'
import { beforeAll, beforeEach, expect, test } from 'vitest'
import { page } from 'vitest/browser'
import type { SampleSite } from '@/components/gallery/getSampleCore'
import { openModule } from '@/components/gallery/openModule'
import { formatDateWithWeekday } from '@/helpers/dates/formatDateWithWeekday'
import { formatDay } from '@/helpers/dates/formatDay'
import { getDayAfter } from '@/helpers/dates/getDayAfter'
import { browserDevice } from '@/helpers/device/browserDevice'
import { provideDevice } from '@/helpers/device/device'
import { fakeBackEnd, holdAnswer, json, status } from '@/helpers/fetch/fakeBackEnd'
import { appHistory } from '@/helpers/navigation/appHistory'
import { settings } from '@/helpers/settings/settings'
import { store } from '@/helpers/store/store'
import { fakeToken } from '@/helpers/tokens/fakeToken'
import { saveTokens } from '@/helpers/tokens/saveTokens'
import { takeTurn } from '@/helpers/turns/takeTurn'
import { provideCampus } from '@/modules/Facilities/mockResponse/provideCampus'
import {
  cleanCart,
  increaseCartItemQuantity,
  setPickupInformation,
} from '../../actions/cartActions'
import { checkout } from '../../actions/checkout/checkout'
import { orderCart } from '../../actions/checkout/orderCart'
import { increaseItem } from '../../actions/increaseItem'
import { setTable } from '../../api/setTable'
import { moduleId } from '../../config'
import { getMenuItems } from '../../helpers/getMenuItems'
import { getProductPath } from '../../helpers/getProductPath'
import { getUsualChoice } from '../../helpers/getUsualChoice'
import { createMenus } from '../../mockResponse/createMenus'
import { pickupSpots } from '../../mockResponse/places'
import { CartNotice } from '../../types/CartNotice'
import { ModuleContext } from '../../types/ModuleContext'
import { OrderMenu } from '../../types/OrderMenu'
import { PaymentModality } from '../../types/PaymentModality'
import type { SentOrder } from '../../types/SentOrder'
import Order from '../Order'

beforeAll(provideCampus)
beforeEach(() => localStorage.clear())
beforeEach(() => {
  settings.USE_PAYMENT_MODULE = 'true'
})

const site = 'rivage-campus'
const today = formatDay(new Date())
/**
 * Takes a menu by name from the same mock that answers `GET /v1/menu`, so what a test puts in the
 * cart also exists for the back end.
 */
const findMenu = (name: string, day = today) =>
  parse(
    OrderMenu,
    createMenus(site, day).find(menu => menu.name === name),
  )
/**
 * Order 5 at a price of 8 is what the tests count on: histories refer to this id, and orders
 * placed directly pass a total of 8.
 */
const draft = { orderId: 5, total: 8 }
/**
 * Menus follow the date in the query, so a cart for tomorrow finds tomorrow's menus. History and
 * submit are left out, and a test that needs an answer from them adds it.
 */
const answers = {
  'GET /v1/menu': ({ query }: { query: Record<string, string> }) =>
    Response.json(createMenus(site, query.date ?? '')),
  'GET /v1/menu/can-order': json({ isOrderingPossible: true }),
  'GET /v1/order/pickup-spots': json({ pickupSpotsContent: pickupSpots }),
  'POST /v1/order/draft': json(draft),
}
/** Needs neither a place nor a way to pay. */
const free = { ...answers, 'POST /v1/order/draft': json({ ...draft, total: 0 }) }
const payOnPickup = [{ name: 'paymentOnPickup', value: 'true' }]
/**
 * The `rsid` is the site of these tests. With these claims, charging the department is offered to
 * somebody who is signed in and has something to pay.
 */
const cook = { role: 'Consumer App User - Conference Catering - Site', rsid: site }

/**
 * Opens an empty cart, saves the tokens with the given claims and adds the first item of the named
 * menu. It returns when the page counts one item, which may be before the cart has a price.
 */
const openCart = async (
  options: SampleSite = {},
  claims = {},
  menuName = 'For your meeting',
  day = today,
) => {
  const services = [{ name: 'Retail', setupOptions: payOnPickup }]
  // The options come last, so a test's own `services` replace paying on pickup: `{ services: 0 }`
  // leaves no way to pay.
  await openModule(Order, '/order/cart', { site, services, ...options })
  saveTokens({ access_token: fakeToken(3600, claims) })
  await expect.element(page.getByText('The cart is empty')).toBeVisible()
  const menu = findMenu(menuName, day)
  // For a menu without items nothing is dispatched, and the wait for one item below fails the
  // test.
  const [menuItem] = getMenuItems(menu)
  if (menuItem) store.dispatch(increaseItem({ menu, menuItem }))
  await expect.element(page.getByText('Cart • 1 item')).toBeVisible()
}
/** Has the cart leave as an order, of which nobody knows yet what becomes of it. */
const sendCart = (change: Partial<SentOrder> = {}) => {
  // The draft comes with the price, so a test must wait for that first, or this throws.
  const { cart, draft } = store.getState().Order ?? {}
  if (!cart || !draft) throw new Error('There is no cart')
  const { submissionTrackingId: trackingId, siteId, date } = cart
  const ids = { trackingId, orderId: draft.orderId, siteId, date }
  // `change` is spread last and may replace the ids too. With `trackingId: 'earlier'` the order is
  // no longer that of the present cart, though it holds the same dishes.
  const order: SentOrder = { ...ids, status: 'unknown', way: 'online', draft, cart, ...change }
  store.dispatch({ type: 'ORDER_LEFT', cart: moduleId, order })
  return order
}
/**
 * The order is found by its `trackingId` alone, so it must have left through `sendCart` before.
 */
const placeOrder = ({ trackingId }: SentOrder) =>
  store.dispatch({ type: 'ORDER_HEARD_OF', cart: moduleId, trackingId, event: 'placed' })
/** Paying now, one reads again how much is in the cart. */
const button = (name: string) => page.getByRole('button', { name: new RegExp(`^(1 ?)?${name}$`) })
const pay = 'Pay these items on pickup'
const charge = 'Charge to my department'
const payNow = 'Pay now'
const merchant = { name: 'merchant', value: 'rivage' }
/**
 * The merchant is what makes online payment possible here; without `payOnPickup` it is the one way
 * left.
 */
const online = { services: [{ name: 'Retail', setupOptions: [merchant] }] }
const anyhow = { services: [{ name: 'Retail', setupOptions: [...payOnPickup, merchant] }] }

/**
 * Each row gives the site, the claims, the total of the draft and the buttons expected. `offered`
 * is in order: its first entry must be chosen from the start, and the others are clicked in turn.
 */
const carts: [who: string, site: SampleSite, claims: object, total: number, offered: string[]][] = [
  ['A guest', { isGuest: true }, cook, 8, ['Continue']],
  ['Somebody whose order is free', {}, cook, 0, ['Confirm']],
  ['Somebody with one way to pay', {}, {}, 8, [pay]],
  ['Somebody with two ways to pay', {}, cook, 8, [pay, charge]],
  ['Somebody who can only pay online', online, {}, 8, [payNow]],
  ['Somebody with three ways to pay', anyhow, cook, 8, [payNow, pay, charge]],
  ['A guest who could pay online', { ...anyhow, isGuest: true }, {}, 8, ['Continue']],
  ['Somebody who would pay nothing online', anyhow, {}, 0, ['Confirm']],
  ['Somebody with no way to pay', { services: 0 }, {}, 8, []],
]
test.for(carts)('$0 gets the cart that is theirs', async ([, options, claims, total, offered]) => {
  fakeBackEnd({ ...answers, 'POST /v1/order/draft': json({ ...draft, total }) })
  await openCart(options, claims)
  // With three ways to pay this clicks twice, as the first is already chosen. Each choice must
  // rename the one order button.
  for (const [index, name] of offered.entries()) {
    if (index > 0) await page.getByRole('radio', { name }).click()
    await expect.element(button(name)).toBeEnabled()
  }
  // The last way clicked is still chosen, so just its button may be there. With nothing offered,
  // `at(-1)` is undefined and none of the five may be found.
  for (const name of ['Continue', 'Confirm', payNow, pay, charge]) {
    const isLast = name === offered.at(-1)
    await expect.poll(() => button(name).elements()).toHaveLength(isLast ? 1 : 0)
  }
  // A single way to pay needs no choice, so radio buttons appear from two ways on. The notice
  // about the service stands for an empty list.
  expect(page.getByRole('radio').elements()).toHaveLength(offered.length > 1 ? offered.length : 0)
  expect(page.getByText('Service unavailable').elements()).toHaveLength(offered.length ? 0 : 1)
})

// 204 is a success without a body, so it brings no total either and has to end in the same retry
// as the 500.
test.for([500, 204])(
  'a cart that can’t be priced (%i) has no total to be ordered for, until it can',
  async code => {
    fakeBackEnd({ ...answers, 'POST /v1/order/draft': status(code) })
    await openCart()
    await expect.element(button('Retry')).toBeVisible()
    expect(button(pay).elements()).toEqual([])
    // The answers must change before the click, since the retry asks for the price at once.
    fakeBackEnd(answers)
    await button('Retry').click()
    await expect.element(button(pay)).toBeVisible()
  },
)

// The back end refuses with 409 any draft that still names an order, and the history says that
// order 5 was rejected. The way out is a draft without an id, which gets priced.
test('what the kitchen turns down after it was sent is priced anew, as another order', async () => {
  fakeBackEnd(answers)
  await openCart()
  await expect.element(button(pay)).toBeEnabled()
  const order = { orderId: draft.orderId, status: 'Rejected' }
  const calls = fakeBackEnd({
    ...answers,
    'GET /v1/order/history': json([order]),
    'POST /v1/order/draft': ({ body }) =>
      JSON.stringify(body).includes('orderId') ? status(409)() : json(draft)(),
  })
  // Any change that has to be priced would do; this one makes the cart ask for its draft again,
  // now with id 5.
  store.dispatch(setPickupInformation({ pickupSpotId: '1' }))
  // A draft without an id is kept in the list as undefined. The expected `[5, undefined]` thus
  // proves one refused try and one new order, in that order.
  const getOrderIds = () =>
    calls.flatMap(({ name, body }) =>
      name === 'POST /v1/order/draft' ? [(body as { orderId?: number }).orderId] : [],
    )
  await expect.poll(getOrderIds).toEqual([draft.orderId, undefined])
  await expect.element(button(pay)).toBeEnabled()
})

test('whoever empties a cart while its refusal is looked into hears of the order that was in the way', async () => {
  fakeBackEnd(answers)
  await openCart()
  await expect.element(button(pay)).toBeEnabled()
  // Holding back the menu stops the inquiry halfway, which leaves time to empty the cart.
  const { answer, send } = holdAnswer()
  const calls = fakeBackEnd({
    ...answers,
    'GET /v1/menu': answer,
    'GET /v1/order/history': json([{ orderId: draft.orderId, status: 'Preparing' }]),
    'POST /v1/order/draft': status(409),
  })
  store.dispatch(setPickupInformation({ pickupSpotId: '1' }))
  // The cart may be emptied only after the menu was asked for; sooner, there would be no inquiry
  // under way to outlast it.
  await expect.poll(() => calls.at(-1)?.name).toBe('GET /v1/menu')
  store.dispatch(cleanCart())
  send(Response.json(createMenus(site, today)))
  await expect.element(page.getByText('Your order is now confirmed')).toBeVisible()
})

test('a window that orders what another one is ordering shows that order, and sends none', async () => {
  const calls = fakeBackEnd(free)
  await openCart()
  await expect.element(button('Confirm')).toHaveAttribute('aria-busy', 'false')
  // Plays the other window: it takes the turn under the same `moduleId` and keeps it until
  // `finishOther` is called. The outer promise resolves once the turn has begun, so the click
  // below is sure to come second.
  let finishOther = () => {}
  await new Promise<void>(begin =>
    takeTurn(moduleId, () => {
      begin()
      return new Promise<void>(finish => {
        finishOther = finish
      })
    }),
  )
  const order = sendCart()
  await button('Confirm').click()
  // The button stays busy while the turn belongs to the other.
  await expect.element(button('Confirm')).toHaveAttribute('aria-busy', 'true')
  // The order has to be placed before the turn is given back, so that this window finds it done
  // when its own turn comes.
  placeOrder(order)
  finishOther()
  await expect.element(page.getByText('Your order is now confirmed')).toBeVisible()
  expect(calls.map(({ name }) => name)).not.toContain('POST /v1/order/submit')
})

test('a payment that nobody confirms keeps nobody from ordering, but is asked about first', async () => {
  // The history keeps saying that order 9 is submitted but unpaid, so asking never settles it.
  const unconfirmed = { orderId: 9, status: 'Submitted', isPaid: false }
  const waiting = { ...free, 'GET /v1/order/history': json([unconfirmed]) }
  fakeBackEnd(waiting)
  await openCart()
  await expect.element(button('Confirm')).toBeEnabled()
  // Another id and `trackingId` than the cart's own order 5, so the cart stays open beside the
  // notice.
  sendCart({ trackingId: 'earlier', orderId: 9, status: 'paid' })
  await expect.element(page.getByText('We are waiting for the confirmation')).toBeVisible()
  const calls = fakeBackEnd({ ...waiting, 'POST /v1/order/submit': json({}) })
  await button('Confirm').click()
  const question = page.getByRole('alertdialog')
  await expect.element(question).toHaveTextContent('Your last order isn’t confirmed yet')
  // The first click may only raise the question; a submit is allowed after the second button.
  expect(calls.filter(({ name }) => name === 'POST /v1/order/submit')).toEqual([])
  await question.getByRole('button', { name: 'Order once more' }).click()
  await expect.element(page.getByText('Your order is now confirmed')).toBeVisible()
})

test('what was chosen stays chosen when one comes back, also for who sits at a table', async () => {
  fakeBackEnd(answers)
  const { services } = anyhow
  await openCart({ services }, {}, 'Order ahead and skip the line')
  // Leaves for another page and waits until that is shown, so that the cart page is really taken
  // down and built again.
  const comeBack = async () => {
    appHistory.push('/order/history')
    await expect.element(page.getByText('Order History')).toBeVisible()
    appHistory.push('/order/cart')
  }
  const isPressed = (name: string) =>
    expect.element(button(name)).toHaveAttribute('aria-pressed', 'true')
  // The table makes eating in the choice at first. Choosing pickup afterwards must win over it,
  // even though the table is still set.
  store.dispatch(setTable({ tableNumber: '7' }))
  await comeBack()
  await isPressed('Eat-in')
  await button('Pickup').click()
  await page.getByRole('radio', { name: pay }).click()
  await page.getByLabelText('Location').selectOptions('Counter by the river')
  await comeBack()
  await isPressed('Pickup')
  await expect.element(page.getByRole('radio', { name: pay })).toBeChecked()
  await expect.element(page.getByLabelText('Location')).toHaveDisplayValue('Counter by the river')
})

test('a table that was scanned since an order left is there for the next one, and for no other', async () => {
  fakeBackEnd(answers)
  await openCart()
  await expect.element(button(pay)).toBeEnabled()
  // This order leaves before table 7 is scanned, so its confirmation must not take that table
  // away.
  const earlier = sendCart({ trackingId: 'earlier', status: 'paid' })
  store.dispatch(setTable({ tableNumber: '7' }))
  const notice = page.getByText('We are waiting for the confirmation')
  await expect.element(notice).toBeVisible()
  placeOrder(earlier)
  await expect.element(notice).not.toBeInTheDocument()
  // Its own page would look like the confirmation of this cart.
  expect(appHistory.location.pathname).toBe('/order/cart')
  // Opening the confirmation page is part of the test, for `SuccessOrderContainer` dispatches
  // `setTable` there. Table 7 has to survive that.
  appHistory.push('/order/success')
  await expect.element(page.getByText('Your order is now confirmed')).toBeVisible()
  appHistory.push('/order/cart')
  await expect.element(page.getByText('Cart • 1 item')).toBeVisible()
  const getTable = () => store.getState().Order?.tableNumber
  expect(getTable()).toBe('7')
  // Now the cart itself is ordered with table 7. Table 8 is set after the confirmation, and is
  // expected to be gone once the success page has been opened.
  placeOrder(sendCart())
  store.dispatch(setTable({ tableNumber: '8' }))
  appHistory.push('/order/success')
  await expect.poll(getTable).toBeUndefined()
})

// The repeated order holds one dish. With quantity 1 the cart is the same and its user is led to
// the confirmation; with 2 there is something left that was not ordered, so the cart stays.
test.for([
  ['only its dishes', 1, '/order/success'],
  ['more than its dishes', 2, '/order/cart'],
] as const)(
  'the confirmation of an order that was repeated answers a cart with %s',
  async ([, quantity, path]) => {
    fakeBackEnd(answers)
    await openCart()
    await expect.element(button(pay)).toBeEnabled()
    const earlier = sendCart({ trackingId: 'earlier', status: 'repeated' })
    const notice = page.getByText('We are waiting for the confirmation')
    await expect.element(notice).toBeVisible()
    const [line] = store.getState().Order?.cart?.menuPortionItems ?? []
    // Raised after the order left, as `sendCart` copies the cart of that moment into the order.
    if (quantity > 1) store.dispatch(increaseCartItemQuantity(line?.id ?? ''))
    placeOrder(earlier)
    await expect.element(notice).not.toBeInTheDocument()
    expect(appHistory.location.pathname).toBe(path)
  },
)

test('who taps once more on the way they get their order keeps its place', async () => {
  fakeBackEnd(answers)
  await openCart({}, {}, 'Order ahead and skip the line')
  const place = page.getByLabelText('Location')
  await place.selectOptions('Counter by the river')
  // Pickup is already the way chosen, so this click changes nothing and must not clear the
  // location.
  await button('Pickup').click()
  await expect.element(place).toHaveDisplayValue('Counter by the river')
})

test('who hears that their time is taken is led to those that are left', async () => {
  const timeSlotsContent = [{ timeSlotId: 2, time: `${today}T12:15:00` }]
  fakeBackEnd({ ...answers, 'GET /v1/order/time-slots': json({ timeSlotsContent }) })
  await openCart({}, {}, 'Order ahead and skip the line')
  await page.getByLabelText('Location').selectOptions('Counter by the river')
  const time = page.getByLabelText('Time')
  await expect.element(time).toBeEnabled()
  // The notice is dispatched directly, with no refused draft before it. Closing it has to move the
  // focus to the time field.
  store.dispatch({ type: 'CART_NOTICE_CHANGED', notice: CartNotice.TIME_TAKEN })
  await button('Ok').click()
  await expect.element(time).toHaveFocus()
})

// The first slot is refused with 409, which makes the cart fetch the slots again. While that
// answer is held, the user picks slot 2. The late list, which lacks slot 1, must neither undo that
// choice nor raise a notice.
test('a time that is chosen while the one before is found to be taken stays chosen', async () => {
  const toSlot = (time: string, timeSlotId: number) => ({ timeSlotId, time: `${today}T${time}:00` })
  const [taken, left] = [toSlot('12:15', 1), toSlot('12:30', 2)]
  const getSlots = 'GET /v1/order/time-slots'
  fakeBackEnd({ ...answers, [getSlots]: json({ timeSlotsContent: [taken, left] }) })
  await openCart({}, {}, 'Order ahead and skip the line')
  await page.getByLabelText('Location').selectOptions('Counter by the river')
  const time = page.getByLabelText('Time')
  const held = holdAnswer()
  const calls = fakeBackEnd({
    ...answers,
    'GET /v1/order/history': json([]),
    'POST /v1/order/draft': ({ body }) =>
      (body as { timeSlotId: number }).timeSlotId === 1 ? status(409)() : json(draft)(),
    [getSlots]: held.answer,
  })
  await time.selectOptions('12:15 PM')
  // Proves that the refusal of slot 1 has been noticed before the second choice is made.
  await expect.poll(() => calls.map(({ name }) => name)).toContain(getSlots)
  await time.selectOptions('12:30 PM')
  held.send(Response.json({ timeSlotsContent: [left] }))
  await expect.element(button(pay)).toHaveAttribute('aria-busy', 'false')
  await expect.element(time).toHaveDisplayValue('12:30 PM')
  expect(page.getByRole('alertdialog').elements()).toEqual([])
})

test('while a cart is being ordered, nobody can write to the kitchen what it would not get', async () => {
  fakeBackEnd(free)
  await openCart()
  // `inert` works on everything inside an element, so the field may be locked by any of its
  // ancestors.
  const isLocked = () => page.getByLabelText('Instructions').element().closest('[inert]') !== null
  await expect.element(button('Confirm')).toHaveAttribute('aria-busy', 'false')
  expect(isLocked()).toBe(false)
  // This answer is never sent, so the ordering hangs and the lock can be looked at.
  fakeBackEnd({ ...free, 'GET /v1/menu': holdAnswer().answer })
  await button('Confirm').click()
  await expect.poll(isLocked).toBe(true)
})

const { PayNow, ChargeToMyDepartment } = PaymentModality
// `told` is the part of the draft's body that must be sent again, and `change` is what happens
// between the two tries. The fourth row changes the payment instead, and the last one nothing, so
// it expects no new draft.
test.for([
  ['a note', { instructions: 'No nuts' }, setPickupInformation({ pickupInstructions: 'No nuts' })],
  ['a number', { phoneNumber: '0612' }, setPickupInformation({ pickupPhoneNumber: '0612' })],
  ['a table', { table: '8' }, setTable({ tableNumber: '8' })],
  ['another payer', { orderType: 'ConferenceCatering' }, undefined, ChargeToMyDepartment],
  ['nothing'],
] as const)(
  'whoever orders again sends along $0 that was told since the last try',
  async ([, told, change, payment = PayNow]) => {
    // Keeps the payment page from opening, as the first try pays online.
    provideDevice({ ...browserDevice, openInAppBrowser: async () => {} })
    // With the history out of order, nobody can learn what became of the first try.
    const silent = { ...answers, 'GET /v1/order/history': status(503) }
    fakeBackEnd(silent)
    await openCart()
    await expect.element(button(pay)).toBeEnabled()
    await orderCart({ payment: PayNow, total: 8 }, false)
    if (change) store.dispatch(change)
    const calls = fakeBackEnd({ ...silent, 'POST /v1/order/submit': json({}) })
    await orderCart({ payment, total: 8 }, true)
    const drafts = calls.filter(({ name }) => name === 'POST /v1/order/draft')
    // For arrays `toMatchObject` also compares the length: exactly one draft has to go out, with
    // at least the given fields, or none where nothing was told.
    expect(drafts).toMatchObject(told ? [{ body: told }] : [])
  },
)

test('nothing is ordered without what was written to the kitchen meanwhile', async () => {
  fakeBackEnd(free)
  await openCart()
  await expect.element(button('Confirm')).toHaveAttribute('aria-busy', 'false')
  // Ordering asks for the draft once more before it submits. Holding that answer opens the gap in
  // which the note is written, so the priced draft no longer matches the cart.
  const { answer, send } = holdAnswer()
  const calls = fakeBackEnd({ ...free, 'POST /v1/order/draft': answer })
  await button('Confirm').click()
  await expect.poll(() => calls.at(-1)?.name).toBe('POST /v1/order/draft')
  store.dispatch(setPickupInformation({ pickupInstructions: 'No nuts' }))
  send(Response.json({ ...draft, total: 0 }))
  await expect.element(page.getByRole('alertdialog')).toHaveTextContent('Nothing was ordered')
})

test('what is taken off a shelf gets another time where the first one is gone', async () => {
  const getTime = (timeSlotId: number) => ({
    'GET /v1/order/first-time-slot': json({ pickupSpotId: 1, timeSlotId, time: 'soon' }),
  })
  // Slot 10 is given out first, and the draft fails. The retry must ask for a slot again and not
  // reuse the old one, hence the 11 expected in the last draft.
  fakeBackEnd({ ...answers, ...getTime(10), 'POST /v1/order/draft': status(500) })
  await openCart({}, {}, 'The fridge by the lifts')
  await expect.element(button('Retry')).toBeVisible()
  const calls = fakeBackEnd({ ...answers, ...getTime(11) })
  await button('Retry').click()
  const getDraft = () => calls.findLast(({ name }) => name === 'POST /v1/order/draft')
  await expect.poll(getDraft).toMatchObject({ body: { timeSlotId: 11 } })
})

test('where nobody takes orders any more, the button says so and sends nothing', async () => {
  // The cart is free and priced, so possible ordering is the one thing that is missing.
  const calls = fakeBackEnd({
    ...free,
    'GET /v1/menu/can-order': json({ isOrderingPossible: false }),
  })
  await openCart()
  await button('Confirm').click()
  await expect.element(page.getByRole('alertdialog')).toHaveTextContent('can not make an order')
  expect(calls.filter(({ name }) => name === 'POST /v1/order/submit')).toEqual([])
})

test('what has become dearer since it was shown is not ordered unseen', async () => {
  fakeBackEnd(free)
  await openCart()
  await expect.element(button('Confirm')).toBeEnabled()
  // The page still shows 0 while the back end now asks 8. Submitting would be answered, so a wrong
  // submit would show up in the calls.
  const calls = fakeBackEnd({ ...answers, 'POST /v1/order/submit': json({}) })
  await button('Confirm').click()
  await expect.element(page.getByRole('alertdialog')).toHaveTextContent('would cost more now')
  expect(calls.filter(({ name }) => name === 'POST /v1/order/submit')).toEqual([])
})

test('who orders without a network stays at the cart, and hears that nothing was sent', async () => {
  fakeBackEnd(free)
  await openCart()
  await expect.element(button('Confirm')).toBeEnabled()
  // No answers are listed, so requests fall to the second argument, which rejects with a
  // `TypeError` as `fetch` does without a network.
  const calls = fakeBackEnd({}, () => Promise.reject(new TypeError('Failed to fetch')))
  await button('Confirm').click()
  const alert = page.getByRole('alertdialog')
  await expect.element(alert).toHaveTextContent('Your last order was not sent')
  await alert.getByRole('button', { name: 'Ok' }).click()
  await expect.element(page.getByText('Cart • 1 item')).toBeVisible()
  expect(calls.filter(({ name }) => name === 'POST /v1/order/submit')).toEqual([])
})

test('an order without a time is confirmed for its day', async () => {
  fakeBackEnd({
    ...free,
    'POST /v1/order/submit': json({}),
  })
  const tomorrow = getDayAfter(1)
  await openCart({}, {}, undefined, formatDay(tomorrow))
  const pickupTime = `${formatDay(tomorrow)}T12:15:00`
  // A pickup time of 12:15 without a slot is not a time anybody promised, so the heading must name
  // the day and nothing more.
  store.dispatch(setPickupInformation({ pickupTime, pickupTimeSlotId: null }))
  await button('Confirm').click()
  const day = formatDateWithWeekday(tomorrow, 'en-US')
  await expect
    .element(page.getByRole('heading', { name: `Ordered for ${day}`, exact: true }))
    .toBeVisible()
})

test('nothing is confirmed that was not ordered', async () => {
  fakeBackEnd(answers)
  // Opened without any last order, so `SuccessOrderContainer` redirects.
  await openModule(Order, '/order/success', { site })
  await expect.poll(() => appHistory.location.pathname).toBe('/home')
})

test('no order is said to have failed that has gone through since', async () => {
  fakeBackEnd(answers)
  await openModule(Order, '/order/fail', { site })
  await expect.element(page.getByText('The cart is empty')).toBeVisible()
})

test('the word of the payment page is believed as soon as the back end says the same', async () => {
  const order = { orderId: 5, status: 'Submitted', isPaid: false }
  // At first the history knows the order but not its payment, which is not enough to confirm it.
  const calls = fakeBackEnd({ ...answers, 'GET /v1/order/history': json([order]) })
  await openCart()
  await expect.element(button(pay)).toBeEnabled()
  checkout.comeBack(sendCart({ status: 'unpaid' }), 'payment_awaited')
  const getSearches = () => calls.filter(({ name }) => name === 'GET /v1/order/history').length
  // More than one search shows that the question is repeated. Its timeout is longer than usual,
  // since there is a pause between the searches.
  await expect.poll(getSearches, { timeout: 5000 }).toBeGreaterThan(1)
  expect(appHistory.location.pathname).toBe('/order/cart')
  // Only `isPaid` changes here, so that alone turns waiting into the confirmation.
  fakeBackEnd({ ...answers, 'GET /v1/order/history': json([{ ...order, isPaid: true }]) })
  await expect.element(page.getByText('Your order is now confirmed')).toBeVisible()
})

test('what was taken off a shelf is counted on its page, whatever sizes it has', async () => {
  fakeBackEnd(answers)
  await openCart({}, {}, 'The fridge by the lifts')
  const menu = findMenu('The fridge by the lifts')
  // Takes the second dish, as `openCart` has already put the first in the cart.
  const [, dish] = getMenuItems(menu)
  const [portion] = dish?.productPortions ?? []
  if (!dish || !portion) throw new Error('The fridge is empty')
  // Gives the dish a second size that is not the default. The changed menu must then be served by
  // the back end too, so that the page and the cart item speak of the same dish.
  dish.productPortions.push({ ...portion, uomId: 999, portionId: 'large', isDefault: false })
  fakeBackEnd({ ...answers, 'GET /v1/menu': json([menu]) })
  store.dispatch(increaseItem({ menu, menuItem: dish, choice: getUsualChoice(portion) }))
  appHistory.push(getProductPath(ModuleContext.ORDER, menu, dish.menuItemId))
  await expect.element(button(`${dish.name} - add one`)).toBeVisible()
})

test('two sizes of a dish can be told apart in the cart, and in the order that it becomes', async () => {
  fakeBackEnd(answers)
  const menuName = 'Order ahead and skip the line'
  await openCart({}, {}, menuName)
  const menu = findMenu(menuName)
  // Any dish with several portions will do; the test fails with a clear message if the mock has
  // none.
  const dish = getMenuItems(menu).find(({ productPortions }) => productPortions.length > 1)
  if (!dish) throw new Error('All dishes have one size')
  for (const portion of dish.productPortions) {
    store.dispatch(increaseItem({ menu, menuItem: dish, choice: getUsualChoice(portion) }))
  }
  // Joins the letter of a portion and its size without a space, which is how the tile's parent
  // reads as a whole.
  const sizes = dish.productPortions.map(({ portion, portionSize }) => `${portion}${portionSize}`)
  const seeSizes = async () => {
    for (const size of sizes) {
      // `slice(1)` drops the letter, so this counts on `portion` being one character long, such as
      // L. The rest is looked up by itself, and the parent must add the letter.
      const tile = page.getByText(size.slice(1), { exact: true })
      await expect.element(tile).toBeVisible()
      expect(tile.element().parentElement?.textContent).toBe(size)
    }
  }
  await seeSizes()
  await expect.element(button(`${dish.name} L - add one`)).toBeVisible()
  await expect.element(button(pay)).toBeEnabled()

  // The back end's items have a name and a price but no size, so the order page has to get the
  // sizes from elsewhere.
  const orderItems = dish.productPortions.map(({ price }) => ({ name: dish.name, price }))
  fakeBackEnd({ ...answers, 'GET /v1/order/5': json({ orderId: 5, orderItems }) })
  // The order leaves with the draft's id 5, the same that the history page is opened with.
  placeOrder(sendCart())
  appHistory.push('/order/history/5')
  await expect.element(page.getByText('Order details')).toBeVisible()
  await seeSizes()
})
