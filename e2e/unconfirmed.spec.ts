/*
 * Follows orders whose payment stays open, is told late or is given up, mostly for the food cart
 * and the shop cart alike. The gateway's payments are set before a cart is paid, and its clock or
 * its orders are changed afterwards to let the news arrive. The pages then have to tell of each
 * order and ask before a second one is made. At the end, `getPaid` shows what was really paid for.
 */
import type { Page } from '@playwright/test'
import { type Cart, foodCart, openMenu, shopCart } from './support/carts.ts'
import type { GatewayClient } from './support/createGatewayClient.ts'
import { press } from './support/press.ts'
import { expect, test } from './support/test.ts'

/**
 * The digit stands for the price on the button. The choice "Pay now" without an amount doesn't
 * match, so the two are not confused.
 */
const payNow = /(Pay now|Checkout these items).*\d/
/**
 * Fits both the choice and the button, which is why `orderLater` can use it for either cart.
 */
const payLater = /^Pay these items on pickup/
const isChecked = 'We are waiting for the confirmation'

/** The food cart has a choice and a button, the one of the shop a button for each way. */
const orderLater = async (page: Page) => {
  // `isVisible` answers at once and doesn't wait. Without this line, the choice could be missed
  // while the cart is still loading.
  await expect(page.getByRole('button', { name: payNow })).toBeEnabled()
  const choice = page.getByRole('radio', { name: payLater })
  if (await choice.isVisible()) await choice.check()
  await press(page, payLater)
}

/** So long that nobody waits for it. */
const checkingTime = 10_000_000

/** Nobody ever hears what has become of the payment. */
const payInVain = async (page: Page, gateway: GatewayClient, cart: Cart) => {
  const user = await openMenu(page, gateway, cart)
  // This has to come before the payment, which would otherwise be confirmed in the usual time.
  await gateway.changePayments({ checkingTime })
  await cart.fill(page)
  await press(page, payNow)
  await press(page, /^Pay$/)
  return user
}

for (const cart of [foodCart, shopCart]) {
  test(`A payment that nobody ever confirms leaves ${cart.name} free: one is asked, and orders`, async ({
    page,
    gateway,
  }) => {
    const user = await payInVain(page, gateway, cart)
    // The page gives up waiting for the payment service only after some seconds.
    await expect(page.getByText(isChecked)).toBeVisible({ timeout: 15_000 })
    await expect(page.getByText('The cart is empty')).toBeVisible()
    // The first cart went with the open payment, so a new one is filled.
    await page.goto(cart.menuPath)
    await cart.fill(page)
    await orderLater(page)
    const question = page.getByRole('alertdialog')
    await expect(question).toContainText('Your last order isn’t confirmed yet')
    // "Wait" closes the question without ordering, so the next press has to bring it up again.
    await press(page, 'Wait')
    await press(page, payLater)
    // The page can have a button of the same name outside the dialog, so the search stays within
    // it.
    await question.getByRole('button', { name: 'Order once more' }).click()
    await expect(page.getByText(cart.confirmed).first()).toBeVisible()
    // Two orders were made, but the one paid on pickup isn't in this list: one price remains.
    expect(await cart.getPaid(gateway, user)).toEqual([Number(cart.price)])
  })

  test(`Whoever doesn’t want to wait for a payment has the dishes back in ${cart.name}`, async ({
    page,
    gateway,
  }) => {
    const user = await payInVain(page, gateway, cart)
    // This is the button on the page, which brings the dishes back. The one in the dialog below
    // confirms the second order.
    await press(page, 'Order once more')
    await expect(page.getByText(cart.dish).first()).toBeVisible()
    await orderLater(page)
    await page.getByRole('alertdialog').getByRole('button', { name: 'Order once more' }).click()
    await expect(page.getByText(cart.confirmed).first()).toBeVisible()
    expect(await cart.getPaid(gateway, user)).toEqual([Number(cart.price)])
  })

  test(`Of two payments that are confirmed at once, both are told: ${cart.name}`, async ({
    page,
    gateway,
  }) => {
    const user = await payInVain(page, gateway, cart)
    await press(page, 'Order once more')
    await press(page, payNow)
    await page.getByRole('alertdialog').getByRole('button', { name: 'Order once more' }).click()
    await press(page, /^Pay$/)
    // The second payment has to be waiting as well before the clock is moved, or only one would be
    // confirmed on the next page.
    await expect(page.getByText(isChecked)).toBeVisible({ timeout: 15_000 })
    // Moves the clock by the whole checking time, so that both payments are through at once.
    await gateway.setClock(checkingTime)
    await page.goto(cart.path)
    // One order is told by the page itself, the other by a notice. Looking for both shows that
    // neither hides the other.
    await expect(page.getByRole('heading', { name: /^Thank you/i })).toBeVisible()
    await expect(page.getByRole('alert').filter({ hasText: cart.confirmed })).toBeVisible()
    const price = Number(cart.price)
    expect(await cart.getPaid(gateway, user)).toEqual([price, price])
  })

  test(`Whoever has left the payment page can pay on pickup: ${cart.name}`, async ({
    page,
    gateway,
  }) => {
    const user = await openMenu(page, gateway, cart)
    // The payment is left open here, and "Pay" isn't pressed before going back.
    await gateway.changePayments({ openStatus: 'Pending Payment' })
    await cart.fill(page)
    await press(page, payNow)
    await press(page, 'Go back')
    await orderLater(page)
    await expect(page.getByText(cart.confirmed).first()).toBeVisible()
    // The order is placed, but nothing was paid online.
    expect(await cart.getPaid(gateway, user)).toEqual([])
  })

  test(`Whoever leaves the payment page right after paying hears that ${cart.name} is ordered`, async ({
    page,
    gateway,
  }) => {
    const user = await openMenu(page, gateway, cart)
    await cart.fill(page)
    await press(page, payNow)
    // The payment has to be open before the user goes back. "Pay" isn't pressed: the change of the
    // order below plays the payment.
    await expect(page.getByRole('button', { name: /^Pay$/ })).toBeVisible()
    await press(page, 'Go back')
    await expect(page.getByText('We haven’t received a payment yet')).toBeVisible()
    // The payment service tells the back end some seconds later.
    await page.waitForTimeout(5000)
    // Changes the order at the gateway alone, so the page has to find out by itself.
    await gateway.changeOrder(user, { status: 'Submitted', isPaid: true })
    await expect(page.getByText(cart.confirmed).first()).toBeVisible({ timeout: 15_000 })
  })
}

test('An order that arrives late, while one is about to pay for it, is confirmed as it is', async ({
  page,
  gateway,
}) => {
  const user = await openMenu(page, gateway, foodCart)
  await foodCart.fill(page)
  // The page gets its 504 early, while the order is still carried out, 15 seconds late.
  await gateway.script({ call: 'POST /v1/order/submit', status: 504, late: 15_000 })
  await orderLater(page)
  await expect(page.getByText('isn’t confirmed yet')).toBeVisible({ timeout: 15_000 })
  await page.getByRole('radio', { name: 'Pay now' }).check()
  await press(page, payNow)
  // "Pay" is left alone: the order has to arrive while the payment page is open.
  await expect(page.getByRole('button', { name: /^Pay$/ })).toBeVisible()
  // There may be no order yet; then this is undefined and the poll goes on.
  const isThere = async () => (await gateway.getUser(user)).orders?.[0]?.status
  await expect.poll(isThere, { timeout: 15_000 }).toBe('Submitted')
  await page.goto('/order/cart')
  await expect(page.getByText(foodCart.confirmed).first()).toBeVisible()
  // The first visit tells of the order, the second finds an empty cart.
  await page.goto('/order/cart')
  await expect(page.getByText('The cart is empty')).toBeVisible()
})
