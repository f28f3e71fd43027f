import { expect, type Page } from '@playwright/test'
import type { User } from '../../../gateway/users.ts'
import type { GatewayClient } from '../createGatewayClient.ts'
import type { Walk } from './Walk.ts'

const toAmount = (text = '') => Number(text.replace(/^.*\$/, ''))

/** What the page of the cart shows, as soon as it shows it for good; nothing where it is empty. */
const readCart = async (page: Page) => {
  const order = page.getByRole('button', { name: /Submit order.*\$/ })
  const empty = page.getByText('The cart is empty.')
  const retry = page.getByRole('button', { name: 'Retry' })
  await expect(async () => {
    // An order has gone through since, and that is told first.
    if (!page.url().endsWith('/shop/cart')) await page.goto('/shop/cart')
    // It may go by itself.
    if (await retry.first().isVisible()) await retry.first().click({ timeout: 500 })
    await expect(empty.or(order)).toBeVisible({ timeout: 500 })
  }).toPass({ timeout: 20_000 })
  if (await empty.isVisible()) return
  const lines = await page.locator('li:has([aria-label="add one"])').evaluateAll(tiles =>
    tiles.map(tile => {
      const [name, price] = [tile.querySelector('h2, h3'), tile.querySelector('[class*=addendum]')]
      const count = tile.querySelector('[aria-label="remove one"] + span')
      return `${count?.textContent ?? 0} ${name?.textContent} ${price?.textContent}`
    }),
  )
  return {
    // Those that are counted down to nothing are not ordered.
    lines: lines.filter(line => !line.startsWith('0 ')).sort(),
    total: toAmount((await order.textContent()) ?? ''),
  }
}

interface Draft {
  isCheckoutCall: boolean
  submissionTrackingId: string
}

/** The cart of the shop. */
export const createShopWalk = (gateway: GatewayClient, user: User): Walk => ({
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
    /^\d+Submit order/,
    /^(Ok|Cancel|Retry|Continue|Change in cart|Add new version|To cart)$/,
    /^Clear cart$/,
    /^(Remove|Choose again)$/,
  ],
  habits: [
    [
      /^add one$/,
      /^View in cart$|^\d+Basket/,
      /^Pickup location/,
      /^Pickup time/,
      /^\d+Submit order.*\$/,
    ],
    [/^Pickup location/, /^Pickup time/, /^\d+Submit order.*\$/],
  ],
  calls: [
    'GET /v3/facilities/:facilityId/menu',
    'POST /v3/orders/drafts',
    'GET /v3/orders/submissionstatus',
    'GET /v3/orders/pickupspots',
    'GET /v3/orders/timeslots',
  ],
  changeMenu: random => {
    const name = random.pick(['Coffee', 'Greek salad', 'Oat drink', 'Cane sugar'])
    return gateway.changeKitchen({
      soldOut: random.happens(0.7) && name ? [name] : [],
      isRefusing: random.happens(0.3),
    })
  },
  checkWord: async page => {
    const isConfirmed = await page.getByText('Thank You').isVisible()
    if (!isConfirmed && !(await page.getByText('could not be confirmed').isVisible())) return
    const drafts = await gateway.getCalls('POST /v3/orders/drafts')
    const sent = drafts.map(({ body }) => body as Draft).findLast(body => body.isCheckoutCall)
    const { shopOrders = [] } = await gateway.getUser(user)
    const order = shopOrders.find(({ trackingId }) => trackingId === sent?.submissionTrackingId)
    expect(order?.placedAt !== undefined, 'what is told of an order is true').toBe(isConfirmed)
  },
  check: async page => {
    // What is sold out can't be ordered, and has no total.
    await gateway.changeKitchen({ soldOut: [], isRefusing: false })
    await page.goto('/shop/cart')
    const shown = await readCart(page)
    expect(await gateway.getFaults()).toEqual([])
    if (!shown) return

    const { shopOrders = [] } = await gateway.getUser(user)
    const [draft] = shopOrders
    expect(draft?.placedAt, 'what is in the cart is drafted last').toBeUndefined()
    expect(shown).toEqual({
      lines: draft?.orderItems
        .map(
          ({ quantity, name, price }) => `${quantity} ${name} A$${(quantity * price).toFixed(2)}`,
        )
        .sort(),
      total: draft?.total,
    })
  },
})
