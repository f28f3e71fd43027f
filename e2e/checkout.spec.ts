import type { Page } from '@playwright/test'
import type { Payments } from '../gateway/world.ts'
import { press } from './support/press.ts'
import { signIn } from './support/signIn.ts'
import { expect, test } from './support/test.ts'

const confirmed = 'Thank you! Your order is now confirmed'
const isOpen = 'Your payment isn’t finished'

const addSoup = async (page: Page) => {
  await page.getByRole('link', { name: 'Le Ponton' }).click()
  await press(page, 'Add Roasted tomato soup')
  await press(page, /View in cart/)
}

/** Orders a soup, and comes as far as the page on which it is paid. */
const goToPayment = async (page: Page) => {
  await addSoup(page)
  await page.getByLabel('Location').selectOption('Counter by the river')
  await page.getByLabel('Time *').selectOption({ index: 2 })
  await press(page, /Pay now.*€4.20/)
  await expect(page.getByRole('heading', { name: 'Pay 4.20' })).toBeVisible()
}
const addAnother = async (page: Page) => {
  await press(page, 'Continue shopping')
  await press(page, 'Add Pumpkin and ginger soup')
  await press(page, /View in cart/)
  await expect(page.getByText('Cart • 2 items')).toBeVisible()
}

test('Nobody goes on to pay for what can’t be had any more', async ({ page, gateway }) => {
  await signIn(page, await gateway.addUser(), '/order')
  await goToPayment(page)
  await press(page, 'Cancel')
  await gateway.changeKitchen({ soldOut: ['Roasted tomato soup'] })
  await press(page, 'Go on to payment')
  await expect(page.getByRole('alertdialog')).toContainText('no more available')
  await press(page, 'Ok')
  await expect(page.getByText('The cart is empty')).toBeVisible()
})

/** What the back end does with an order whose payment page was opened. */
const backEnds: Partial<Payments>[] = [
  { openStatus: 'Pending Payment' },
  { openStatus: 'RequestForPaymentSession', isLocked: true },
  { cancelledStatus: 'Cancelled By User' },
]
for (const payments of backEnds) {
  test(`Whoever has left a payment changes the cart, and pays once: ${JSON.stringify(payments)}`, async ({
    page,
    gateway,
  }) => {
    const user = await gateway.addUser()
    await gateway.changePayments(payments)
    await signIn(page, user, '/order')
    await goToPayment(page)
    await press(page, payments.cancelledStatus ? 'Cancel' : 'Go back')
    await expect(page.getByText(isOpen)).toBeVisible()
    await press(page, 'Go on to payment')
    await press(page, 'Cancel')
    await press(page, 'Back to cart')
    await addAnother(page)
    await press(page, /Pay now.*€8.70/)
    await press(page, /^Pay$/)
    await expect(page.getByRole('heading', { name: confirmed })).toBeVisible()
    const { orders = [] } = await gateway.getUser(user)
    const paid = orders.filter(({ isPaid }) => isPaid)
    expect(paid.map(({ orderItems }) => orderItems.length)).toEqual([2])
  })
}

test('What was paid after all is confirmed as it was paid, and what was added since stays in the cart', async ({
  page,
  context,
  gateway,
}) => {
  await signIn(page, await gateway.addUser(), '/order')
  await gateway.changePayments({ isLocked: true })
  await goToPayment(page)
  const other = await context.newPage()
  await other.goto('/order/cart')
  await press(other, 'Back to cart')
  await addAnother(other)
  await press(page, /^Pay$/)
  await expect(page.getByRole('heading', { name: confirmed })).toBeVisible()
  await expect(page.getByRole('main')).toContainText('1 item')
  await other.goto('/order/cart')
  await expect(other.getByText('Cart • 1 item')).toBeVisible()
  await expect(other.getByText('Pumpkin and ginger soup').first()).toBeVisible()
})

test('"Not yet" is not "no": a payment that is checked for long is awaited, and told on any page', async ({
  page,
  gateway,
}) => {
  await signIn(page, await gateway.addUser(), '/order')
  await gateway.changePayments({ checkingTime: 12_000 })
  await goToPayment(page)
  await press(page, /^Pay$/)
  await expect(page.getByText('We are waiting for the confirmation')).toBeVisible({
    timeout: 15_000,
  })
  await expect(page.getByRole('button', { name: /payment|cart/i })).toHaveCount(0)
  await page.goto('/account')
  const notice = page.getByRole('alert').filter({ hasText: confirmed })
  await expect(notice).toBeVisible({ timeout: 15_000 })
})

test('Whoever has paid for an order that is turned down hears of it, and can order again', async ({
  page,
  gateway,
}) => {
  const user = await gateway.addUser()
  await signIn(page, user, '/order')
  await goToPayment(page)
  await press(page, 'Go back')
  await expect(page.getByText(isOpen)).toBeVisible()
  await gateway.changeOrder(user, { status: 'Rejected', isPaid: true })
  await press(page, 'Go on to payment')
  await expect(page.getByRole('alertdialog')).toContainText('Your payment was made')
  await press(page, 'Ok')
  await press(page, /Pay now.*€4.20/)
  await press(page, /^Pay$/)
  await expect(page.getByRole('heading', { name: confirmed })).toBeVisible()
})

test('An option that has left the menu is asked for again', async ({ page, gateway }) => {
  const user = await gateway.addUser()
  await signIn(page, user, '/order')
  await page.getByRole('link', { name: 'Le Ponton' }).click()
  await page.getByRole('link', { name: 'Greek salad' }).click()
  await page.getByRole('checkbox', { name: 'Grilled chicken' }).check({ force: true })
  await press(page, /^Add to cart/)
  await press(page, /^\d+ ?Cart/)
  await page.getByLabel('Location').selectOption('Counter by the river')
  await page.getByLabel('Time *').selectOption({ index: 2 })
  await expect(page.getByRole('button', { name: /Pay now.*€/ })).toBeVisible()
  await gateway.changeKitchen({ soldOut: ['Grilled chicken'] })
  await press(page, /Pay now.*€/)
  await press(page, 'Ok')
  await expect(page.getByText('Some of what you chose for Greek salad')).toBeVisible()
  await press(page, 'Choose again')
  await expect(page.getByRole('checkbox', { name: 'Grilled chicken' })).toHaveCount(0)
  await press(page, /^\d+ ?Cart/)
  await press(page, /Pay now.*€6.80/)
  await expect(page.getByRole('heading', { name: 'Pay 6.80' })).toBeVisible()
})
