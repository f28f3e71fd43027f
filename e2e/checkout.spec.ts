/*
 * Takes a cart from the menu to its payment in a real browser, while the gateway is told how the
 * back end behaves. Two carts run through the same tests and bring their own texts, prices and
 * helpers. A test opens the menu, changes the payments if it needs to, and lets goToPayment fill
 * the cart and open the payment page; then it pays, cancels or leaves. Where it matters that money
 * was taken once, getPaid lists the sums paid by that user. The last test follows a single option
 * that sells out.
 */
import type { Page } from '@playwright/test'
import type { Payments } from '../gateway/world.ts'
import { type Cart, foodCart, openMenu, shopCart } from './support/carts.ts'
import { payAndClose } from './support/payAndClose.ts'
import { press } from './support/press.ts'
import { signIn } from './support/signIn.ts'
import { expect, test } from './support/test.ts'

const isOpen = 'We haven’t received a payment yet'
/**
 * Anything may stand between the words and the price, such as a currency sign.
 */
const payNow = (price: string) => new RegExp(`(Pay now|Checkout these items).*${price}`)
/**
 * Either label closes the message about an order that was paid in vain. The anchors keep out
 * longer labels that merely contain one of them.
 */
const leave = /^(Ok|To cart)$/

/** Orders a dish, and comes as far as the page on which it is paid. */
const goToPayment = async (page: Page, { fill, price }: Cart) => {
  await fill(page)
  await press(page, payNow(price))
  // Waiting for the heading ensures that what a caller does next happens on the payment page, not
  // in the cart.
  await expect(page.getByRole('heading', { name: `Pay ${price}` })).toBeVisible()
}

/** What the back end does with an order whose payment page was opened. */
const backEnds: Partial<Payments>[] = [
  { openStatus: 'Pending Payment' },
  { openStatus: 'RequestForPaymentSession', isLocked: true },
  { cancelledStatus: 'Cancelled By User' },
]

// Playwright refuses two tests with the same title in a file, so the name of the cart has to be in
// each title.
for (const cart of [foodCart, shopCart]) {
  const { name, path, price, otherPrice, sum, addAnother, getPaid } = cart
  const confirmed = (page: Page) => page.getByText(cart.confirmed).first()

  test(`Nobody goes on to pay for what can’t be had any more: ${name}`, async ({
    page,
    gateway,
  }) => {
    await openMenu(page, gateway, cart)
    await goToPayment(page, cart)
    await press(page, 'Cancel')
    // The cart must be back while the dish can still be had; otherwise the change in the kitchen
    // could come before the cart is open.
    await expect(page.getByRole('button', { name: payNow(price) })).toBeVisible()
    await gateway.changeKitchen({ soldOut: [cart.dish] })
    // The cart may say so by itself, as it asks for the menu when it is opened.
    const gone = page.getByText(cart.isGone).first()
    // Clicks whichever is there, the button or the message. Both may show at once, and a click
    // needs a single element, hence first().
    await page
      .getByRole('button', { name: payNow(price) })
      .or(gone)
      .first()
      .click()
    await expect(gone).toBeVisible()
    await expect(page.getByRole('button', { name: payNow('') })).toHaveCount(0)
  })

  for (const payments of backEnds) {
    test(`Whoever has left a payment changes ${name}, and pays once: ${JSON.stringify(payments)}`, async ({
      page,
      gateway,
    }) => {
      const user = await openMenu(page, gateway, cart)
      await gateway.changePayments(payments)
      await goToPayment(page, cart)
      // A cancelledStatus can only come up if the payment is cancelled; the other two cases leave
      // the payment by "Go back".
      await press(page, payments.cancelledStatus ? 'Cancel' : 'Go back')
      await expect(page.getByText(isOpen)).toBeVisible()
      // The unchanged cart goes to payment and back once more, so two payments have been left
      // before the cart changes.
      await press(page, payNow(price))
      await press(page, 'Cancel')
      await addAnother(page)
      await press(page, payNow(sum))
      // Only a locked order puts this question before the new payment. Elsewhere the button is
      // missing, and pressing it would fail.
      if (payments.isLocked) await press(page, 'Order once more')
      await press(page, /^Pay$/)
      await expect(confirmed(page)).toBeVisible()
      // A list with one entry proves that neither of the abandoned payments was taken as well:
      // with one of them, the price would stand beside the sum.
      expect(await getPaid(gateway, user)).toEqual([Number(sum)])
    })
  }

  test(`What was paid after all is confirmed as it was paid, and what was added since stays in ${name}`, async ({
    page,
    context,
    gateway,
  }) => {
    const user = await openMenu(page, gateway, cart)
    await gateway.changePayments({ isLocked: true })
    await goToPayment(page, cart)
    // A second page of the same context shares its storage, so it can add to the cart while the
    // first page stays at the payment.
    const other = await context.newPage()
    await other.goto(path)
    await addAnother(other)
    // The addition has to be in the cart before the payment goes through, or the test would not
    // cover the overlap.
    await expect(other.getByRole('button', { name: payNow(sum) })).toBeVisible()
    await press(page, /^Pay$/)
    await expect(confirmed(page)).toBeVisible()
    await expect(page).toHaveURL(/\/success$/)
    await other.goto(path)
    // What was paid for has left the cart and the addition has not, so the button shows otherPrice
    // instead of the sum.
    await expect(other.getByRole('button', { name: payNow(otherPrice) })).toBeVisible()
    expect(await getPaid(gateway, user)).toEqual([Number(price)])
  })

  test(`"Not yet" is not "no": a payment for ${name} that is checked for long is awaited, and told on any page`, async ({
    page,
    gateway,
  }) => {
    await openMenu(page, gateway, cart)
    await gateway.changePayments({ checkingTime: 8000 })
    await goToPayment(page, cart)
    await press(page, /^Pay$/)
    await expect(page.getByText('We are waiting for the confirmation')).toBeVisible({
      timeout: 15_000,
    })
    // This loads the app anew, so the notice can't come from the page that was waiting for the
    // payment.
    await page.goto('/account')
    const notice = page.getByRole('alert').filter({ hasText: cart.confirmed })
    await expect(notice).toBeVisible({ timeout: 15_000 })
  })

  test(`Whoever has paid for ${name}, closed the page and logged out is told at the next login`, async ({
    page,
    context,
    gateway,
  }) => {
    const user = await openMenu(page, gateway, cart)
    await goToPayment(page, cart)
    await payAndClose(page, price)
    // The page that paid is closed. The new one belongs to the same context and is still signed
    // in, which is why it has to log out first.
    const next = await context.newPage()
    await next.goto('/logout')
    await press(next, 'Log out')
    await signIn(next, user, '/account')
    const notice = next.getByRole('alert').filter({ hasText: cart.confirmed })
    await expect(notice).toBeVisible({ timeout: 15_000 })
    expect(await getPaid(gateway, user)).toEqual([Number(price)])
  })

  test(`Whoever has paid for an order that is turned down hears of it, and can order ${name} again`, async ({
    page,
    gateway,
  }) => {
    const user = await openMenu(page, gateway, cart)
    await goToPayment(page, cart)
    await press(page, 'Go back')
    await expect(page.getByText(isOpen)).toBeVisible()
    // The order is changed behind the back of the app, which has to find out by itself; hence the
    // longer wait for the message.
    await gateway.changeOrder(user, { status: 'Rejected', isPaid: true })
    await expect(page.getByText(cart.paidInVain)).toBeVisible({ timeout: 20_000 })
    await press(page, leave)
    // The cart is not filled again: it must have kept its contents through the rejection.
    await press(page, payNow(price))
    await press(page, /^Pay$/)
    await expect(confirmed(page)).toBeVisible()
  })
}

test('An option that has left the menu is asked for again', async ({ page, gateway }) => {
  await openMenu(page, gateway, foodCart)
  await foodCart.fill(page)
  // On the next visit, the app has the menu from the cart, too.
  await page.goto(foodCart.menuPath)
  await page.getByRole('link', { name: 'Le Ponton' }).click()
  await page.getByRole('link', { name: 'Greek salad' }).click()
  await page.getByRole('checkbox', { name: 'Grilled chicken' }).check({ force: true })
  await press(page, /^Add to cart/)
  // The number of items comes before the word, with or without a space, as in "2 Cart" or "2Cart".
  await press(page, /^\d+ ?Cart/)
  await expect(page.getByRole('button', { name: /Pay now.*€/ })).toBeVisible()
  await gateway.changeKitchen({ soldOut: ['Grilled chicken'] })
  // The option sold out while the cart was open, so it is the attempt to pay that brings this to
  // light.
  await press(page, /Pay now.*€/)
  await press(page, 'Ok')
  await expect(page.getByText('Some of what you chose for Greek salad')).toBeVisible()
  await press(page, 'Choose again')
  await expect(page.getByRole('checkbox', { name: 'Grilled chicken' })).toHaveCount(0)
  await press(page, /^\d+ ?Cart/)
  await press(page, /Pay now.*€11.00/)
  await expect(page.getByRole('heading', { name: 'Pay 11.00' })).toBeVisible()
})
