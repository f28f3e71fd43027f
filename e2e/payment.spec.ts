/*
 * Takes a soup for €4.20 from the menu to the payment service and back, by each way the trip can
 * go: paid, cancelled, refused, offline, interrupted or closed. The helpers below bring a
 * signed-in user to the payment page, press its button, and compare what the gateway has stored
 * with what the app shows. Most tests end by checking that the detours left one paid order and no
 * order submitted for later payment. Faults are set up before the step that meets them, and lifted
 * before the user tries again.
 */
import type { Page } from '@playwright/test'
import type { User } from '../gateway/users.ts'
import type { GatewayClient } from './support/createGatewayClient.ts'
import { payAndClose } from './support/payAndClose.ts'
import { press } from './support/press.ts'
import { signIn } from './support/signIn.ts'
import { expect, test } from './support/test.ts'

/**
 * It matches a button whose name has the amount somewhere after the words, so pressing it also
 * checks that the cart still costs 4.20.
 */
const payNow = /Pay now.*€4.20/
const confirmed = 'Thank you! Your order is now confirmed'

/** Orders a soup, and leaves for the page on which it is paid. */
const leaveForPayment = async (page: Page, user: User) => {
  await signIn(page, user, '/order')
  await page.getByRole('link', { name: 'Le Ponton' }).click()
  await press(page, 'Add Roasted tomato soup')
  await press(page, /View in cart/)
  await page.getByLabel('Location').selectOption('Counter by the river')
  await page.getByLabel('Time *').selectOption({ index: 2 })
  await press(page, payNow)
}

const goToPayment = async (page: Page, user: User) => {
  // The steps are separate from the check of the heading because two tests keep the payment page
  // from coming, and would wait for that heading in vain.
  await leaveForPayment(page, user)
  await expect(page.getByRole('heading', { name: 'Pay 4.20' })).toBeVisible()
}

/** On the page of the payment service: a button of the cart has this word in its name, too. */
const pay = (page: Page) => press(page, /^Pay$/)

/** There is one order, and it was paid: nobody has submitted it to be paid later. */
const expectOnePaid = async (gateway: GatewayClient, user: User, ...others: object[]) => {
  const { orders = [] } = await gateway.getUser(user)
  // Matching an array also compares its length, so a second order fails the test unless it is
  // passed in others. Those come after the paid one.
  expect(orders).toMatchObject([{ status: 'Submitted', isPaid: true, totalAmount: 4.2 }, ...others])
  expect(await gateway.getCalls('POST /v1/order/submit')).toEqual([])
}

test('Whoever pays online gets their order as soon as the back end knows of it', async ({
  page,
  gateway,
}) => {
  const user = await gateway.addUser()
  await goToPayment(page, user)
  await pay(page)
  await expect(page.getByRole('heading', { name: confirmed })).toBeVisible()
  await expectOnePaid(gateway, user)
  const drafts = await gateway.getCalls('POST /v1/order/draft')
  // The cart may send several drafts on the way, and the last is the one that counts.
  expect(drafts.at(-1)?.body).toMatchObject({ orderType: 'Normal' })
  await page.goto('/order/cart')
  await expect(page.getByText('The cart is empty')).toBeVisible()
})

test('An order that is paid after a change of site is confirmed in its own currency', async ({
  page,
  context,
  gateway,
}) => {
  await goToPayment(page, await gateway.addUser())
  // A page of the same context shares cookies and storage with the first, so the change of site
  // reaches the app while the payment page is still open.
  const other = await context.newPage()
  await other.goto('/sites')
  await press(other, 'Saltmarsh Hospital')
  await expect(other.getByRole('link', { name: 'Saltmarsh Hospital' })).toBeVisible()
  await pay(page)
  await expect(page.getByRole('heading', { name: confirmed })).toBeVisible()
  await expect(page.getByRole('main')).toContainText('€4.20')
})

test('Whoever cancels has the cart back, and pays the same order later', async ({
  page,
  gateway,
}) => {
  const user = await gateway.addUser()
  await goToPayment(page, user)
  await press(page, 'Cancel')
  await expect(page.getByText('We haven’t received a payment yet')).toBeVisible()
  await press(page, payNow)
  // The second round without a payment shows that cancelling can be repeated: three trips to the
  // payment page still end in one order.
  await press(page, 'Cancel')
  await press(page, payNow)
  await pay(page)
  await expect(page.getByRole('heading', { name: confirmed })).toBeVisible()
  await expectOnePaid(gateway, user)
})

test('Whoever has a card that is refused is led back to the cart, and pays later', async ({
  page,
  gateway,
}) => {
  const user = await gateway.addUser()
  await goToPayment(page, user)
  await press(page, 'Use a card that is refused')
  await expect(page.getByRole('heading', { name: 'Something went wrong' })).toBeVisible()
  await press(page, 'Back to cart')
  // The place for the pickup was chosen before leaving, and must have survived the trip to another
  // page and back.
  await expect(page.getByLabel('Location').locator('option:checked')).toHaveText(
    'Counter by the river',
  )
  await press(page, payNow)
  await pay(page)
  await expect(page.getByRole('heading', { name: confirmed })).toBeVisible()
  // The refused attempt stays behind as an order of its own, unpaid and listed after the new one.
  await expectOnePaid(gateway, user, { status: 'Payment Error', isPaid: false })
})

test('Whoever goes back from the payment page, or loses the network there, finds the cart as it was, and goes on', async ({
  page,
  context,
  gateway,
}) => {
  const user = await gateway.addUser()
  await goToPayment(page, user)
  await press(page, 'Go back')
  await press(page, payNow)
  await expect(page.getByRole('heading', { name: 'Pay 4.20' })).toBeVisible()
  // The press on the button happens without a network, so no payment gets through. The network has
  // to be back before the cart is loaded below.
  await context.setOffline(true)
  await pay(page)
  await context.setOffline(false)

  await page.goto('/order/cart')
  await expect(page.getByText('We haven’t received a payment yet')).toBeVisible()
  await press(page, payNow)
  await pay(page)
  await expect(page.getByRole('heading', { name: confirmed })).toBeVisible()
  await expectOnePaid(gateway, user)
})

test('Whoever goes back before the payment page has come finds the cart, and goes on', async ({
  page,
  gateway,
}) => {
  const user = await gateway.addUser()
  const isPaymentPage = /\/payments\//
  // A handler that neither answers nor continues leaves the request hanging, which keeps the
  // browser on its way to the payment page.
  await page.route(isPaymentPage, () => {})
  // The wait begins before the steps that cause the request, as it would miss one sent earlier.
  const leaving = page.waitForRequest(isPaymentPage)
  await leaveForPayment(page, user)
  await leaving
  // It ends the way to the payment page, which counts as a failure.
  await page.goBack().catch(() => {})
  // From here on the payment page may load, or the next attempt would hang as well.
  await page.unroute(isPaymentPage)
  await press(page, /View in cart/)
  await press(page, payNow)
  await pay(page)
  await expect(page.getByRole('heading', { name: confirmed })).toBeVisible()
  await expectOnePaid(gateway, user)
})

test('Whoever stops the payment page before it has come has the cart back', async ({
  page,
  gateway,
}) => {
  // The clock has to be installed before the app loads, so that the timers the app sets can be
  // moved on by hand later.
  await page.clock.install()
  const user = await gateway.addUser()
  const isPaymentPage = /\/payments\//
  // An answer of 204 has no content, so the browser drops the navigation and stays on the page it
  // was leaving, as when someone presses stop.
  await page.route(isPaymentPage, route => route.fulfill({ status: 204 }))
  const stopping = page.waitForResponse(isPaymentPage)
  await leaveForPayment(page, user)
  await stopping
  await page.unroute(isPaymentPage)
  // Twelve seconds of the page's timers run at once, without a real wait. After them the button to
  // pay can be pressed again.
  await page.clock.runFor(12_000)
  await press(page, payNow)
  await pay(page)
  await expect(page.getByRole('heading', { name: confirmed })).toBeVisible()
  await expectOnePaid(gateway, user)
})

test('What was paid is confirmed, also when the answer to its last change got lost', async ({
  page,
  context,
  gateway,
}) => {
  await goToPayment(page, await gateway.addUser())
  const other = await context.newPage()
  await other.goto('/order/cart')
  // The other page changes the cart while the payment page still shows the old amount. The gateway
  // records the change, as the poll below sees, but the page gets no answer to it.
  await gateway.script({ call: 'POST /v1/order/draft', lost: true })
  await press(other, 'Roasted tomato soup - add one')
  await expect
    .poll(async () => (await gateway.getCalls('POST /v1/order/draft')).at(-1)?.body)
    .toMatchObject({
      menuPortionItems: [{ quantity: 2 }],
    })
  await other.close()
  await pay(page)
  // The first press does not confirm anything: the payment page comes again with two soups, 2 ×
  // 4.20 = 8.40, and has to be paid at that amount.
  await expect(page.getByRole('heading', { name: 'Pay 8.40' })).toBeVisible()
  await pay(page)
  await expect(page.getByRole('heading', { name: confirmed })).toBeVisible()
  await expect(page.getByRole('main')).toContainText('€8.40')
  await page.goto('/order/cart')
  // The cart has to be empty although the app never got the answer to its last change.
  await expect(page.getByText('The cart is empty')).toBeVisible()
})

test('Whoever has paid and closed the page finds the order confirmed at the next visit', async ({
  page,
  context,
  gateway,
}) => {
  const user = await gateway.addUser()
  await goToPayment(page, user)
  await payAndClose(page, '4.20')
  // The first page is gone, so the new one can know of the payment only from what the context has
  // kept and from the back end.
  const next = await context.newPage()
  await next.goto('/order')
  // The app asks for ten seconds whether the payment has been checked.
  const notice = next.getByRole('alert').filter({ hasText: confirmed })
  // The limit is longer than the ten seconds for which the app asks, so an answer at the last
  // moment still counts.
  await expect(notice).toBeVisible({ timeout: 15_000 })
  await expectOnePaid(gateway, user)
})
