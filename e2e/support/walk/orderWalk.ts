/*
 * Describes a walk through the food pages: what can be pressed, which steps follow one another,
 * which calls may go wrong, and what must hold in the end. The final check reads one cart twice,
 * from the page through readCart and from the user's orders at the gateway, and brings both into
 * the same shape of sorted lines and a total. Orders that were placed are looked up separately, to
 * count them and to check the success page.
 */
import { expect, type Page } from '@playwright/test'
import type { User } from '../../../gateway/users.ts'
import type { GatewayClient } from '../createGatewayClient.ts'
import { changePayments, isConfirmed, paymentControls, pickFullTimes } from './payments.ts'
import type { Walk } from './Walk.ts'

/**
 * Keeps digits and dots only: "Total €12.50" becomes 12.5, and a comma between thousands is
 * dropped. A text without digits gives 0.
 */
const toAmount = (text = '') => Number(text.replace(/[^\d.]/g, ''))

/** What the page of the cart shows, as soon as it shows it for good; nothing where it is empty. */
const readCart = async (page: Page) => {
  const pay = page.getByRole('button', { name: /^Pay these items|^\d+ ?Pay now/ })
  const empty = page.getByText('The cart is empty')
  const retry = page.getByRole('button', { name: 'Retry' })
  const notice = page.getByRole('button', { name: 'Ok' })
  const read = async () => {
    // An order has gone through since, and that is told first.
    if (!page.url().endsWith('/order/cart')) await page.goto('/order/cart')
    // Either may go by itself.
    if (await notice.isVisible()) await notice.click({ timeout: 500 })
    // The short timeouts make a click on a button that has just gone fail quickly, so that the
    // whole reading can start again.
    if (await retry.isVisible()) await retry.click({ timeout: 500 })
    // A button that is still busy does not count, so no total is read while a price is being
    // worked out.
    await expect(empty.or(pay.and(page.locator('[aria-busy="false"]')))).toBeVisible({
      timeout: 500,
    })
    if (await empty.isVisible()) return
    const lines = await page.getByText(/^Number of .+ in cart: \d+$/).allTextContents()
    const [total] = await page.getByText(/^Total ?€/).allTextContents()
    // The button may begin with the number of items. Left in, "2Pay now €12.50" would be read as
    // 212.5.
    const button = toAmount((await pay.textContent({ timeout: 500 }))?.replace(/^\d+/, ''))
    // The page may have begun to price a change while it was read.
    expect(button).toBe(toAmount(total))
    // "Number of Greek salad M in cart: 2" becomes "2 Greek salad", the form in which check writes
    // the items of a draft.
    return {
      // An order has no sizes.
      lines: lines
        .map(line => line.replace(/^Number of (.+?)(?: [ML])? in cart: (\d+)$/, '$2 $1'))
        .sort(),
      total: button,
    }
  }
  let shown: Awaited<ReturnType<typeof read>>
  // Any step that fails makes read run again from its start, for up to 15 seconds. Only a run that
  // gets to its end sets shown, and an empty cart leaves it undefined.
  await expect(async () => {
    shown = await read()
  }).toPass({ timeout: 15_000 })
  return shown
}

const pickup = [/^Location/, /^Time/]
const payLater = [/^Pay these items on pickup$/, /^Pay these items.*€/]
const payOnline = [/^Pay now -/, /^\d+Pay now/, /^Pay$/]

/** The cart of the food pages. */
export const createOrderWalk = (gateway: GatewayClient, user: User): Walk => {
  const getPlaced = async () => {
    const { orders = [] } = await gateway.getUser(user)
    return orders.filter(({ placedAt, status }) => placedAt && status !== 'Rejected')
  }
  // Patterns should not overlap without need, as each is a kind of its own: "Add to cart" is kept
  // out of the general "Add" for that reason.
  return {
    path: '/order',
    controls: [
      /^(Le Ponton|La Verrière)/,
      /^(Today|Tomorrow)$/,
      /^Add (?!to)/,
      /^Add to cart/,
      / - add one$/,
      / - remove one$/,
      /View in cart|^\d+Cart/,
      /^(Continue|Start) shopping/,
      /soup$|salad$|risotto$|^Pizza|curry$/,
      / g \(/,
      /^(Rocket|Olives|Toasted|Hand-cut|Basmati|Grilled)/,
      /^(Pickup|Eat-in)$/,
      /^Location/,
      /^Time/,
      /^Pay these items/,
      /^\d+Pay now/,
      ...paymentControls,
      /^(Ok|Cancel|Retry|Change in cart|Add new version|Choose again)$/,
      /^(Order once more|Wait)$/,
      /^Clear/,
    ],
    habits: [
      [/^(Le Ponton|La Verrière)/, /^Add .*soup/, /View in cart/, ...pickup, ...payLater],
      [/^(Le Ponton|La Verrière)/, /^Add .*soup/, /View in cart/, ...pickup, ...payOnline],
      [/View in cart|^\d+Cart/, ...pickup, ...payLater],
      [...pickup, ...payOnline],
      [/^\d+Pay now/, /^Pay$/],
    ],
    calls: [
      'GET /v1/menu',
      'POST /v1/order/draft',
      'POST /v1/order/submit',
      'GET /v1/order/history',
      'GET /v1/order/pickup-spots',
      'GET /v1/order/time-slots',
    ],
    // About half of the time one dish is sold out. Otherwise the empty list makes everything
    // available again.
    changeMenu: async random => {
      const name = random.pick(['Roasted tomato soup', 'Greek salad', 'Grilled chicken'])
      await gateway.changeKitchen({
        soldOut: random.happens(0.5) && name ? [name] : [],
        fullTimes: pickFullTimes(random),
      })
      await changePayments(gateway, random)
    },
    confirmed: 'Your order is now confirmed',
    countPlaced: async () => (await getPlaced()).filter(isConfirmed).length,
    checkWord: async page => {
      if (!page.url().endsWith('/order/success')) return
      const [total] = await page.getByText(/^Total ?€/).allTextContents()
      if (!total) return
      const totals = (await getPlaced()).map(({ totalAmount }) => totalAmount)
      // The page does not say which order it means, so the total of any placed order will do.
      expect(totals, 'what is told of an order is true').toContain(toAmount(total))
    },
    // Resets the kitchen before the page is opened, then compares. An empty cart ends the check
    // early, whatever drafts are left.
    check: async page => {
      // What can't be had has no total.
      await gateway.changeKitchen({ soldOut: [], fullTimes: [] })
      await page.goto('/order/cart')
      const shown = await readCart(page)
      expect(await gateway.getFaults()).toEqual([])
      if (!shown) return

      const { orders = [] } = await gateway.getUser(user)
      const drafts = orders
        .filter(({ isPaid, placedAt }) => !isPaid && !placedAt)
        .map(({ orderItems, totalAmount }) => ({
          lines: orderItems.map(({ quantity, name }) => `${quantity} ${name}`).sort(),
          total: totalAmount,
        }))
      // One matching draft is enough, and others may exist beside it. Both sides sort their lines,
      // since the page and the order need not list them alike.
      expect(drafts, 'what is in the cart is drafted').toContainEqual(shown)
    },
  }
}
