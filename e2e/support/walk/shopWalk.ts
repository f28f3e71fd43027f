/*
 * Describes a walk through the shop: the controls, the usual sequences, the calls that may go
 * wrong, and the check at the end. As the cart page can change by itself, readCart first waits
 * until it has settled and then takes lines and total from it. The check turns the user's unplaced
 * orders into the same texts and looks for one that equals what was shown.
 */
import { expect, type Page } from '@playwright/test'
import type { User } from '../../../gateway/users.ts'
import { offerPayments } from '../carts.ts'
import type { GatewayClient } from '../createGatewayClient.ts'
import { changePayments, isConfirmed, paymentControls, pickFullTimes } from './payments.ts'
import type { Walk } from './Walk.ts'

/**
 * Drops everything up to the last dollar sign, and with it a leading count: "2Pay now A$12.50"
 * becomes 12.5. What follows has to be a bare number, as a comma in it would give NaN.
 */
const toAmount = (text = '') => Number(text.replace(/^.*\$/, ''))

/** What the page of the cart shows, as soon as it shows it for good; nothing where it is empty. */
const readCart = async (page: Page) => {
  // The dollar sign is required, which keeps the choice "Pay these items on pickup" from being
  // taken for this button.
  const order = page.getByRole('button', { name: /(Pay now|Checkout these items).*\$/ })
  const empty = page.getByText('The cart is empty.')
  // Both names may be there at once, hence first() below: Playwright refuses to act on a locator
  // that matches several elements.
  const retry = page.getByRole('button', { name: /^(Retry|To cart)$/ })
  await expect(async () => {
    // An order has gone through since, and that is told first.
    if (!page.url().endsWith('/shop/cart')) await page.goto('/shop/cart')
    // It may go by itself.
    if (await retry.first().isVisible()) await retry.first().click({ timeout: 500 })
    // Fails after half a second, so that the block starts over and can press a retry button that
    // has come up meanwhile.
    await expect(empty.or(order)).toBeVisible({ timeout: 500 })
  }).toPass({ timeout: 20_000 })
  if (await empty.isVisible()) return
  // All tiles are read in one go inside the page, so their counts and prices belong to the same
  // moment.
  const lines = await page.locator('li:has([aria-label="add one"])').evaluateAll(tiles =>
    tiles.map(tile => {
      const [name, price] = [tile.querySelector('h2, h3'), tile.querySelector('[class*=addendum]')]
      const count = tile.querySelector('[aria-label="remove one"] + span')
      // Gives texts such as "2 Coffee A$5.00". A tile without a count is taken as 0 and left out
      // further down.
      return `${count?.textContent ?? 0} ${name?.textContent} ${price?.textContent}`
    }),
  )
  // The space in "0 " matters only after a whole count: "0 Coffee" is dropped, while "10 Coffee"
  // stays because it starts with 1.
  return {
    // Those that are counted down to nothing are not ordered.
    lines: lines.filter(line => !line.startsWith('0 ')).sort(),
    // The page may have gone on to confirm an order.
    total: toAmount((await order.textContent({ timeout: 500 })) ?? ''),
  }
}

const pickup = [/^Pickup location/, /^Pickup time/]
const payLater = [/^Pay these items on pickup$/]
const payOnline = [/^\d+(Pay now|Checkout these items).*\$/, /^Pay$/]

/** The cart of the shop. */
export const createShopWalk = (gateway: GatewayClient, user: User): Walk => {
  // A placed order counts here whatever its status; countPlaced then leaves out those that are not
  // confirmed yet.
  const getPlaced = async () => {
    const { shopOrders = [] } = await gateway.getUser(user)
    return shopOrders.filter(({ placedAt }) => placedAt)
  }
  return {
    prepare: () => offerPayments(gateway),
    path: '/shop/products',
    controls: [
      /^Switch$/,
      /^(Mess hall|Kiosk)$/,
      /^(Today|Tomorrow)$/,
      /^(Soups|Salads|Drinks|Something sweet)$/,
      /^add one$/,
      /^remove one$/,
      / - (add|remove) one$/,
      /^(Oat drink|Soya drink|Toasted walnuts|Grilled chicken)/,
      /^(Coffee|Greek salad|Roasted tomato soup)$/,
      /^Add to cart/,
      /^View in cart$|^\d+Basket/,
      /^(Continue|Start) shopping$/,
      /^Pickup/,
      /^\d+(Pay now|Checkout these items)|^Pay these items on pickup$/,
      ...paymentControls,
      /^(Ok|Cancel|Retry|Continue|Change in cart|Add new version|To cart)$/,
      /^(Order once more|Wait)$/,
      /^Clear cart$/,
      /^(Remove|Choose again)$/,
    ],
    habits: [
      [/^add one$/, /^View in cart$|^\d+Basket/, ...pickup, ...payLater],
      [/^add one$/, /^View in cart$|^\d+Basket/, ...pickup, ...payOnline],
      [...pickup, ...payLater],
      [...pickup, ...payOnline],
    ],
    calls: [
      'GET /v3/facilities/:facilityId/menu',
      'POST /v3/orders/drafts',
      'GET /v3/orders/submissionstatus',
      'GET /v3/orders/pickupspots',
      'GET /v3/orders/timeslots',
    ],
    // One product is sold out about seven times in ten, and apart from that the kitchen refuses
    // about three times in ten. Both are drawn anew at each change, so either can also end.
    changeMenu: async random => {
      const name = random.pick(['Coffee', 'Greek salad', 'Oat drink', 'Cane sugar'])
      await gateway.changeKitchen({
        soldOut: random.happens(0.7) && name ? [name] : [],
        isRefusing: random.happens(0.3),
        fullTimes: pickFullTimes(random),
      })
      await changePayments(gateway, random)
    },
    confirmed: 'Your order is now confirmed',
    countPlaced: async () => (await getPlaced()).filter(isConfirmed).length,
    // Besides stock and times, the refusing is switched off before the page is opened, so that the
    // cart can be priced again.
    check: async page => {
      // What can't be had has no total.
      await gateway.changeKitchen({ soldOut: [], fullTimes: [], isRefusing: false })
      await page.goto('/shop/cart')
      const shown = await readCart(page)
      expect(await gateway.getFaults()).toEqual([])
      if (!shown) return

      const { shopOrders = [] } = await gateway.getUser(user)
      // The price of an item is for one piece, while the tile shows the whole line: 2 at 2.5 must
      // read "A$5.00", with two decimals, to equal the text from the page.
      const drafts = shopOrders
        .filter(({ placedAt }) => !placedAt)
        .map(({ orderItems, total }) => ({
          lines: orderItems
            .map(
              ({ quantity, name, price }) =>
                `${quantity} ${name} A$${(quantity * price).toFixed(2)}`,
            )
            .sort(),
          total,
        }))
      // The whole cart has to match a single draft, lines and total together; further drafts do no
      // harm.
      expect(drafts, 'what is in the cart is drafted').toContainEqual(shown)
    },
  }
}
