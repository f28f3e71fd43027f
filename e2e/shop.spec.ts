/*
 * Drives the shop's cart in a browser against a scripted gateway, from sign-in up to the order
 * that the back end holds. Each test adds an account at the camp, signs in to the shop and fills
 * the cart through `addCoffee`. The total is read from the button that `submit` finds, and what
 * the page tells is then held against the account's orders or the recorded calls. A script, a
 * clock or a change of the kitchen has to be in place before the step that it is meant to affect.
 */
import type { Page } from '@playwright/test'
import type { User } from '../gateway/users.ts'
import type { GatewayClient } from './support/createGatewayClient.ts'
import { press } from './support/press.ts'
import { signIn } from './support/signIn.ts'
import { expect, test } from './support/test.ts'

const getStatus = 'GET /v3/orders/submissionstatus'
const postDraft = 'POST /v3/orders/drafts'
/**
 * A string matches any link whose name contains it, whatever the case. If several links match, the
 * click fails instead of taking one of them.
 */
const open = (page: Page, name: string | RegExp) => page.getByRole('link', { name }).click()

/** Whatever was sent, the back end has one order; it is given back. */
const getOnlyOrder = async (gateway: GatewayClient, user: User) => {
  // The empty default lets an account without orders fail on the length below, with a readable
  // message.
  const { shopOrders = [] } = await gateway.getUser(user)
  expect(shopOrders).toHaveLength(1)
  return shopOrders[0]
}

const kiosk = '/shop/products?facilityId=tarrin-kiosk'

/** Puts a coffee into the cart, with one of its options. */
const addCoffee = async (page: Page, option: RegExp) => {
  await press(page, 'Drinks')
  await open(page, 'Coffee')
  const choice = page.getByRole('radio', { name: option })
  // An option is found as a radio or as a button, depending on its kind. `first()` is needed
  // because a locator that matches several elements refuses to be clicked.
  await choice
    .or(page.getByRole('button', { name: option }))
    .first()
    .click()
  await press(page, /^Add to cart/)
  // Waiting for this button keeps the next step from running ahead of the cart.
  await expect(page.getByRole('button', { name: 'View in cart' })).toBeVisible()
}

/**
 * Gives a locator, not an element, so it is looked up anew at each use. The same button is read
 * for the total and clicked to send the order.
 */
const submit = (page: Page) => page.getByRole('button', { name: 'Submit order' })

test('An order to be picked up is sent once, confirmed by the back end, and gone from the cart', async ({
  page,
  gateway,
}) => {
  const user = await gateway.addUser({ siteId: 'mount-tarrin-camp' })
  await signIn(page, user, kiosk)
  await addCoffee(page, /Cane sugar.*add one/)
  await press(page, 'View in cart')
  await expect(page.getByLabel('Pickup location')).toHaveValue('0')
  // The cart has to outlast a reload: the total below comes from the page as it loads anew.
  await page.reload()
  await expect(submit(page)).toContainText('A$1.90')
  // The first two questions about the status are answered with `Draft`, so the app has to go on
  // asking before it may say thanks.
  await gateway.script({ call: getStatus, body: { status: 'Draft' }, times: 2 })
  await submit(page).click()
  await expect(page.getByText('Thank You')).toBeVisible()
  await getOnlyOrder(gateway, user)
  // Two scripted answers and at least one real one make three calls or more.
  expect((await gateway.getCalls(getStatus)).length).toBeGreaterThan(2)

  await page.goto('/shop/cart')
  await expect(page.getByText('The cart is empty.')).toBeVisible()
  await page.reload()
  await expect(page.getByText('The cart is empty.')).toBeVisible()
})

test('An order that goes through after the app has given up is told as confirmed, not sent again', async ({
  page,
  gateway,
}) => {
  // Installed before the first page loads, so that the timers of the app run on this clock and can
  // be moved on below.
  await page.clock.install()
  const user = await gateway.addUser({ siteId: 'mount-tarrin-camp' })
  await signIn(page, user, kiosk)
  await addCoffee(page, /Cane sugar.*add one/)
  await press(page, 'View in cart')
  await expect(submit(page)).toContainText('A$1.90')
  await gateway.script({ call: getStatus, body: { status: 'Draft' }, times: 'always' })
  await submit(page).click()
  // The clock may only be moved once the app has begun to ask for the status; otherwise the ten
  // seconds could pass before its waiting starts.
  await expect.poll(() => gateway.getCalls(getStatus)).not.toEqual([])
  await page.clock.runFor(10_000)
  await expect(page.getByText('isn’t confirmed yet')).toBeVisible()
  // A script with `always` would answer the second try with `Draft` as well.
  await gateway.clearScripts()

  const drafts = await gateway.getCalls(postDraft)
  // `runFor` moved only the browser's clock. The back end's is put ahead by the same 10,000 ms.
  await gateway.setClock(10_000)
  await submit(page).click()
  await expect(page.getByText('Thank You')).toBeVisible()
  // Compared with the count from before the second click, so it doesn't matter how many drafts the
  // first try took.
  expect(await gateway.getCalls(postDraft)).toHaveLength(drafts.length)
  await getOnlyOrder(gateway, user)
})

test('The same coffee is another one at another place, and yesterday’s cart is in nobody’s way', async ({
  page,
  gateway,
}) => {
  const user = await gateway.addUser({ siteId: 'mount-tarrin-camp' })
  await signIn(page, user, '/shop')
  await addCoffee(page, /Oat drink/)
  await page.goBack()
  await press(page, 'switch')
  await press(page, 'Kiosk')
  await press(page, 'Drinks')
  await open(page, 'Coffee')
  // `addCoffee` doesn't fit here: it waits for the cart's button, whereas this press brings up the
  // message about items of another place.
  await press(page, /^Add to cart/)
  await expect(page.getByText('The cart can ONLY contain items')).toBeVisible()
  await press(page, 'Continue')

  // One day ahead in milliseconds. The `goto` that follows loads the app with the new date, while
  // the browser's storage stays as it was.
  await page.clock.install({ time: Date.now() + 24 * 60 * 60_000 })
  await page.goto(kiosk)
  await addCoffee(page, /Cane sugar.*add one/)
  await press(page, 'View in cart')
  // A single coffee means that the one with oat drink, put in a day earlier, is gone.
  await expect(page.getByRole('link', { name: 'Coffee' })).toHaveCount(1)
  await expect(submit(page)).toContainText('A$1.90')
  // Nothing has been submitted in this test: the order is in the account as soon as the cart shows
  // its total.
  expect(await getOnlyOrder(gateway, user)).toMatchObject({
    facilityName: 'Kiosk',
    orderItems: [{ name: 'Coffee', options: ['1 x Cane sugar'] }],
  })
})

test('What is ordered is what the cart shows: the time, the options and the total', async ({
  page,
  gateway,
}) => {
  const user = await gateway.addUser({ siteId: 'mount-tarrin-camp' })
  await signIn(page, user, kiosk)
  await addCoffee(page, /Honey.*add one/)
  await press(page, 'View in cart')
  const times = page.getByLabel('Pickup time')
  // The third time on offer, so that a choice that got lost can't pass for the first one.
  // `textContent` may give null, hence the fallbacks further down.
  const chosen = await times.locator('option').nth(2).textContent()
  await times.selectOption(chosen)
  await expect(submit(page)).toContainText('A$2.30')
  // Opens the coffee from within the cart, which changes that item and adds none. The second
  // portion of honey takes the total from 2.30 to 2.70, and the quantity in the order stays 1.
  await open(page, 'Coffee')
  await press(page, /Honey.*add one/)
  await press(page, 'View in cart')
  await expect(page.getByText('Honey from the roof x2')).toBeVisible()
  await expect(times.locator('option:checked')).toHaveText(chosen ?? '')
  await expect(submit(page)).toContainText('A$2.70')
  // Who listens hears it, too.
  await expect(page.locator('[aria-live]', { hasText: 'A$2.70' })).toBeAttached()
  await submit(page).click()
  // Whoever goes on meanwhile is told there.
  await open(page, 'Account')
  await expect(page.getByText('Your order is now confirmed')).toBeVisible()
  const order = await getOnlyOrder(gateway, user)
  // Formatted in the time zone of the test process. Without a date this becomes `Invalid Date`,
  // which matches no option.
  const pickupTime = new Date(order?.pickupDate ?? '').toLocaleTimeString('en-US', {
    hour: '2-digit',
    minute: '2-digit',
  })
  // The space before AM or PM can be a narrow no-break one, depending on who formats the time, so
  // the first space on both sides is made a plain one.
  expect(pickupTime.replace(/\s/, ' ')).toBe(chosen?.replace(/\s/, ' '))
  expect(order).toMatchObject({
    total: 2.7,
    orderItems: [{ name: 'Coffee', quantity: 1, options: ['2 x Honey from the roof'] }],
  })
})

test('An order that the kitchen turns down is never confirmed, and the next try is a new one', async ({
  page,
  gateway,
}) => {
  const user = await gateway.addUser({ siteId: 'mount-tarrin-camp' })
  await signIn(page, user, kiosk)
  await addCoffee(page, /Cane sugar.*add one/)
  await press(page, 'View in cart')
  await expect(submit(page)).toContainText('A$1.90')
  // Only now, with the total on display, does the kitchen begin to refuse, so it is the submit
  // that meets the refusal.
  await gateway.changeKitchen({ isRefusing: true })
  await submit(page).click()
  await expect(page.getByText('was turned down')).toBeVisible()
  await gateway.changeKitchen({ isRefusing: false })
  await press(page, 'To cart')
  await expect(submit(page)).toContainText('A$1.90')
  await submit(page).click()
  await expect(page.getByText('Thank You')).toBeVisible()
  const { shopOrders = [] } = await gateway.getUser(user)
  // The newer order comes first. As there are two, `getOnlyOrder` can't be used here.
  expect(shopOrders.map(({ status }) => status)).toEqual(['Submitted', 'Rejected'])
  // Nobody reads of the first try again.
  await page.goBack()
  // Going back from the thanks leads straight to the coffee, so neither the refusal nor the cart
  // has stayed in the history.
  await expect(page.getByRole('heading', { name: 'Coffee' })).toBeVisible()
})
