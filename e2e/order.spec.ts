/*
 * These tests take a cart from the first dish to a confirmed order, with payment left for later.
 * The helpers build on each other: fillCart signs in and adds a soup, choosePickup sets place and
 * time, getReadyToPay does both and waits for the price. The tests then script the gateway or
 * change its kitchen before pressing the pay button. What the page says is compared with the
 * orders the gateway holds, because a lost answer and a lost order can look alike to the browser.
 */
import type { Page } from '@playwright/test'
import type { Script } from '../gateway/scripts.ts'
import type { User } from '../gateway/users.ts'
import type { GatewayClient } from './support/createGatewayClient.ts'
import { press } from './support/press.ts'
import { signIn } from './support/signIn.ts'
import { expect, test } from './support/test.ts'

/**
 * Fits both the radio button and the button that sends the order, so the role has to tell them
 * apart. The total follows in the button's text, hence no end to the pattern.
 */
const pay = /^Pay these items/
const confirmed = 'Thank you! Your order is now confirmed'
const unconfirmed = 'Your last order isn’t confirmed yet'
const submission = 'POST /v1/order/submit'

/** Online is what comes first. */
const payLater = (page: Page) => page.getByRole('radio', { name: pay }).check()

/** Puts a soup into the cart, and opens that. */
const fillCart = async (page: Page, user: User) => {
  await signIn(page, user, '/order')
  await page.getByRole('link', { name: 'Le Ponton' }).click()
  await press(page, 'Add Roasted tomato soup')
  await press(page, /View in cart/)
  await payLater(page)
}

/**
 * The place comes first, since the times on offer belong to it. Index 2 is the third entry of the
 * list.
 */
const choosePickup = async (page: Page) => {
  await page.getByLabel('Location').selectOption('Counter by the river')
  await page.getByLabel('Time *').selectOption({ index: 2 })
}

const getReadyToPay = async (page: Page, user: User) => {
  await fillCart(page, user)
  await choosePickup(page)
  // The price on the button shows that the cart has been worked out; tests that go on from here
  // may script the next calls without hitting earlier ones.
  await expect(page.getByRole('button', { name: pay })).toContainText('€4.20')
}

/**
 * A user's orders also include those not yet sent or turned down, so only the submitted ones
 * count. Somebody who never ordered may have no list at all.
 */
const getOrders = async (gateway: GatewayClient, user: User) => {
  const { orders = [] } = await gateway.getUser(user)
  return orders.filter(({ status }) => status === 'Submitted')
}

test('What somebody chooses, changes and pays for is one order, and then the cart is empty', async ({
  page,
  gateway,
}) => {
  // This first user serves only to read the usual acknowledgements. The second gets them without
  // the terms of sale, and so has to accept these in the cart.
  const { acknowledgements } = await gateway.addUser()
  const user = await gateway.addUser({
    acknowledgements: acknowledgements.filter(({ documentId }) => documentId !== 'terms-of-sale'),
  })
  await fillCart(page, user)
  await press(page, 'Roasted tomato soup - add one')
  await expect(page.getByText('Cart • 2 items')).toBeVisible()
  await press(page, pay)
  await expect(page.getByRole('alertdialog')).toContainText('Location is a required field.')
  await press(page, 'Ok')
  await choosePickup(page)
  await page.getByLabel('I accept').check()
  await expect(page.getByRole('button', { name: pay })).toContainText('€8.40')
  // Remembers how many calls there were, so that the list below holds just what paying causes.
  const before = (await gateway.getCalls()).length
  await press(page, pay)
  await expect(page.getByRole('heading', { name: confirmed })).toBeVisible()
  await expect(page.getByText('Counter by the river')).toBeVisible()

  const calls = await gateway.getCalls()
  // The order matters: the menu, the right to order and the times are checked first, then the
  // terms are acknowledged and the draft is saved, and the submission comes last.
  expect(calls.slice(before).map(({ call }) => call)).toEqual([
    'GET /v1/menu',
    'GET /v1/menu/can-order',
    'GET /v1/order/time-slots',
    'POST /v3/legaldocuments/acknowledgements',
    'POST /v1/order/draft',
    submission,
  ])
  const drafts = await gateway.getCalls('POST /v1/order/draft')
  // The first draft has no orderId yet, and the later ones all carry the same one. The trackingId
  // is shared by the first draft too, which ties the whole series to one order.
  const [first, ...others] = drafts.map(({ body }) => body as Record<string, unknown>)
  expect(first).not.toHaveProperty('orderId')
  expect(new Set(others.map(({ orderId }) => orderId)).size).toBe(1)
  expect(new Set([first, ...others].map(body => body?.trackingId)).size).toBe(1)
  expect(others.at(-1)).toMatchObject({ pickupSpotId: '1', orderType: 'Normal' })
  expect(others.at(-1)?.timeSlotId).toBeGreaterThan(0)
  // Two soups at €4.20 make 8.40, in a single order.
  expect(await getOrders(gateway, user)).toMatchObject([{ totalAmount: 8.4 }])

  await page.goto('/order/cart')
  await expect(page.getByText('The cart is empty')).toBeVisible()
})

test('An order that arrives after all is told to whoever has left the cart meanwhile', async ({
  page,
  gateway,
}) => {
  // Installed before the app loads, so that the timers it sets can be moved forward below.
  await page.clock.install()
  const user = await gateway.addUser()
  await getReadyToPay(page, user)
  await gateway.script({ call: submission, status: 504 })
  await press(page, pay)
  await expect(page.getByText(unconfirmed)).toBeVisible({ timeout: 20_000 })
  await press(page, 'Continue shopping')
  // The 504 left the order unsent. Changing it at the gateway plays the part of an order that
  // arrives late.
  await gateway.changeOrder(user, { status: 'Submitted' })
  // Skips 30 seconds, so that the app's next look at the order comes without a real wait.
  await page.clock.fastForward(30_000)
  await expect(page.getByRole('alert').filter({ hasText: confirmed })).toBeVisible()
})

test('A look at a dish binds nobody to its restaurant, a dish in the cart does', async ({
  page,
  gateway,
}) => {
  await signIn(page, await gateway.addUser(), '/order')
  await page.getByRole('link', { name: 'Le Ponton' }).click()
  await press(page, 'Add Greek salad')
  // The dish is opened but not added, which must not yet tie the cart to Le Ponton.
  await expect(page.getByRole('button', { name: 'Add to cart - €6.80' })).toBeVisible()

  await page.goto('/order')
  await page.getByRole('link', { name: 'La Verrière' }).click()
  await press(page, 'Add Greek salad')
  await press(page, /^Add to cart/)
  await expect(page.getByRole('button', { name: /Cart.*€6.80/ })).toBeVisible()
  // Takes the earliest draft: had the look at the first restaurant created one, its facilityId
  // would differ.
  const [draft] = await gateway.getCalls('POST /v1/order/draft')
  expect(draft?.body).toMatchObject({ facilityId: 'la-verriere' })

  await page.goto('/order')
  await page.getByRole('link', { name: 'Le Ponton' }).click()
  await press(page, 'Add Roasted tomato soup')
  await expect(page.getByRole('alertdialog', { name: 'Notice' })).toBeVisible()
  await press(page, 'Clear cart')
  // Clearing the cart does not add the dish that led to the notice, so it is pressed again.
  await press(page, 'Add Roasted tomato soup')
  await expect(page.getByRole('button', { name: /View in cart.*€4.20/ })).toBeVisible()
})

test('What is sold out by the time one orders is named and gone, and the rest is not ordered', async ({
  page,
  gateway,
}) => {
  const user = await gateway.addUser()
  await fillCart(page, user)
  await press(page, 'Continue shopping')
  await press(page, 'Add Pumpkin and ginger soup')
  await press(page, /View in cart/)
  await choosePickup(page)
  // The soups cost €4.20 and €4.50 together. Once the second is sold out, the button has to fall
  // back to €4.20.
  await expect(page.getByRole('button', { name: pay })).toContainText('€8.70')
  await gateway.changeKitchen({ soldOut: ['Pumpkin and ginger soup'] })
  await press(page, pay)
  await expect(page.getByRole('alertdialog')).toContainText('no more available')
  await press(page, 'Ok')
  await expect(page.getByText('Cart • 1 item')).toBeVisible()
  await expect(page.getByRole('button', { name: pay })).toContainText('€4.20')
  // The remaining soup must not be ordered without the user's consent to the smaller cart.
  expect(await gateway.getCalls(submission)).toEqual([])
})

/**
 * This message stands on a page that has to be left before paying again, whereas the one for an
 * unconfirmed order leaves the pay button at hand.
 */
const failed = 'An error occured during your order'
/** What the cart says where there is no order. */
const failures: [what: string, script: Script, word?: string][] = [
  ['the last check of the order fails', { call: 'POST /v1/order/draft', status: 500 }, failed],
  ['the order is refused', { call: submission, status: 400 }, failed],
  ['the order gets lost on its way', { call: submission, cut: true }, unconfirmed],
  ['the answer to the order gets lost', { call: submission, lost: true }],
  [
    'the order is carried out seconds after it was given up',
    { call: submission, status: 504, late: 6000 },
  ],
]
// A row with a word ends without an order at first, so the test pays a second time. A row without
// one has an order at the gateway although its answer was lost or came as a 504, and the page must
// reach the confirmation after a single press.
for (const [what, script, word] of failures) {
  test(`When ${what}, everybody learns whether there is an order, and nobody gets two`, async ({
    page,
    gateway,
  }) => {
    const user = await gateway.addUser()
    await getReadyToPay(page, user)
    await gateway.script(script)
    await press(page, pay)
    if (word) {
      await expect(page.getByText(word)).toBeVisible({ timeout: 15_000 })
      expect(await getOrders(gateway, user)).toEqual([])
      if (word === failed) await page.goBack()
      await press(page, pay)
    }
    await expect(page.getByRole('heading', { name: confirmed })).toBeVisible({ timeout: 15_000 })
    // Exactly one: none would mean a false confirmation, two a repeated submission.
    expect(await getOrders(gateway, user)).toHaveLength(1)
  })
}

test('An order that the kitchen turns down is never confirmed, and the next try is a new one', async ({
  page,
  gateway,
}) => {
  const user = await gateway.addUser()
  await getReadyToPay(page, user)
  await gateway.changeKitchen({ isRefusing: true })
  await press(page, pay)
  await expect(page.getByText('Your order was turned down')).toBeVisible()
  await gateway.changeKitchen({ isRefusing: false })
  await page.goBack()
  await expect(page.getByRole('button', { name: pay })).toContainText('€4.20')
  await press(page, pay)
  await expect(page.getByRole('heading', { name: confirmed })).toBeVisible()
  const { orders = [] } = await gateway.getUser(user)
  // The second attempt stands first in the list, and the order turned down keeps its own entry
  // instead of being sent again.
  expect(orders.map(({ status }) => status)).toEqual(['Submitted', 'Rejected'])
})

test('A time that is taken by now is named, and never becomes another one by itself', async ({
  page,
  gateway,
}) => {
  const user = await gateway.addUser()
  await getReadyToPay(page, user)
  const time = page.getByLabel('Time *')
  const chosen = await time.locator('option:checked').textContent()
  // The order already exists as a draft with its pickup time before it is paid for.
  const [{ pickupDate } = { pickupDate: '' }] = (await gateway.getUser(user)).orders ?? []
  // Cuts hours and minutes out of the date: 2024-03-08T12:15:00 would give 12:15. Exactly the
  // chosen time becomes full.
  await gateway.changeKitchen({ fullTimes: [pickupDate.slice(11, 16)] })
  await press(page, pay)
  await expect(page.getByRole('alertdialog')).toContainText(`${chosen} is no longer available`)
  await press(page, 'Ok')
  // The second press shows that the choice was emptied. Had the app moved on to a neighbouring
  // time, this would send an order the user never agreed to.
  await press(page, pay)
  await expect(page.getByRole('alertdialog')).toContainText('Time is a required field')
  await press(page, 'Ok')
  expect(await gateway.getCalls(submission)).toEqual([])
  await time.selectOption({ index: 1 })
  await press(page, pay)
  await expect(page.getByRole('heading', { name: confirmed })).toBeVisible()
})

test('Whoever closes the page before the order has left finds the cart as it was', async ({
  page,
  gateway,
}) => {
  await getReadyToPay(page, await gateway.addUser())
  // The menu is the first thing asked for on paying, so holding it for 5 seconds keeps the
  // submission from leaving before the reload.
  await gateway.script({ call: 'GET /v1/menu', delay: 5000 })
  await press(page, pay)
  await expect(page.getByRole('button', { name: pay })).toBeDisabled()
  await page.reload()
  // Pays without choosing place, time or way of payment again, which works only if the cart kept
  // them.
  await press(page, pay)
  await expect(page.getByRole('heading', { name: confirmed })).toBeVisible()
})

test('Whoever leaves the cart, or closes the page, while it is ordered learns how that ends', async ({
  page,
  gateway,
}) => {
  const user = await gateway.addUser()
  await getReadyToPay(page, user)
  await gateway.script({ call: submission, delay: 1500 })
  await press(page, pay)
  // Going back before the gateway has the submission would test a cart that was left too early.
  await expect.poll(() => gateway.getCalls(submission)).toHaveLength(1)
  await page.goBack()
  await expect(page.getByRole('alert').filter({ hasText: confirmed })).toBeVisible()

  await press(page, 'Add Roasted tomato soup')
  await press(page, /View in cart/)
  // The second cart starts anew, so way of payment, place and time are chosen once more.
  await payLater(page)
  await choosePickup(page)
  await expect(page.getByRole('button', { name: pay })).toContainText('€4.20')
  await gateway.script({ call: submission, delay: 1000 })
  await press(page, pay)
  await expect.poll(() => gateway.getCalls(submission)).toHaveLength(2)
  // Unlike going back, a reload ends the running request, so the app has to take up the pending
  // order again when it starts.
  await page.reload()
  await expect(page.getByRole('heading', { name: confirmed })).toBeVisible()
  expect(await getOrders(gateway, user)).toHaveLength(2)
})

test('On a slow line, place and time still belong together', async ({ page, gateway }) => {
  const user = await gateway.addUser()
  await fillCart(page, user)
  // Waits for the first list of places, so that its request does not use up one of the delays
  // scripted next.
  await expect(page.getByLabel('Location')).toBeEnabled()
  await gateway.script({ call: 'GET /v1/order/pickup-spots', delay: 1000, times: 2 })
  await press(page, 'Eat-in')
  await press(page, /^Pickup$/)
  await page.getByLabel('Location').selectOption('Shelf at the entrance')
  // The single delay is meant for the times of a place that is left again at once. Their answer
  // can then come after those of the counter, and must not replace them.
  await gateway.script({ call: 'GET /v1/order/time-slots', delay: 1000 })
  await page.getByLabel('Location').selectOption('Reception, building A')
  await page.getByLabel('Location').selectOption('Counter by the river')
  await page.getByLabel('Time *').selectOption({ index: 2 })
  await press(page, pay)
  await expect(page.getByRole('heading', { name: confirmed })).toBeVisible()
  // The back end refuses the time of another place.
  expect(await getOrders(gateway, user)).toMatchObject([{ pickupLocation: 'Counter by the river' }])
})

test('A cart stays at its site, and ends with its day', async ({ page, gateway }) => {
  await fillCart(page, await gateway.addUser())
  await expect(page.getByRole('button', { name: pay })).toContainText('€4.20')
  // Opening this address changes the user's site. The cart is not offered there, but has to be
  // whole again on return to the first site.
  await page.goto('/order/menus/location/5')
  await expect(page.getByText('You are now at Saltmarsh Hospital')).toBeVisible()
  await page.goto('/order/cart')
  await expect(page.getByText('Your cart is from another location')).toBeVisible()
  await page.goto('/order/menus/location/3')
  await expect(page.getByText('You are now at')).toBeVisible()
  await page.goto('/order/cart')
  await expect(page.getByRole('button', { name: pay })).toContainText('€4.20')

  const day = 24 * 60 * 60_000
  // The gateway and the browser have to move by the same day, 86,400,000 milliseconds, or they
  // would disagree about which day the cart belongs to.
  await gateway.setClock(day)
  await page.clock.install({ time: Date.now() + day })
  await page.goto('/order/cart')
  await expect(page.getByText('Your cart was for a day that has passed')).toBeVisible()
  await page.goto('/order')
  await page.getByRole('link', { name: 'La Verrière' }).click()
  await press(page, 'Add Roasted tomato soup')
  // One soup at €4.20, in another restaurant and without a notice to clear the cart: nothing of
  // the expired cart is left.
  await expect(page.getByRole('button', { name: /View in cart.*€4.20/ })).toBeVisible()
})
