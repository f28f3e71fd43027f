import type { Page } from '@playwright/test'
import { getServices } from '@/modules/Core/mockResponse/services'
import type { User } from '../../gateway/users.ts'
import type { GatewayClient } from './createGatewayClient.ts'
import { press } from './press.ts'
import { signIn } from './signIn.ts'

/** How people fill one of the two carts, and what it says. */
export interface Cart {
  name: string
  siteId: string
  /** Where the first dish is. */
  menuPath: string
  path: string
  /** Puts a dish into the cart, and chooses when it is fetched. */
  fill: (page: Page) => Promise<void>
  dish: string
  price: string
  /** Puts something more into it, from the page of the cart. */
  addAnother: (page: Page) => Promise<void>
  /** What that costs. */
  otherPrice: string
  sum: string
  confirmed: string
  paidInVain: string
  isGone: RegExp
  /** The totals of what was paid. */
  getPaid: (gateway: GatewayClient, user: User) => Promise<number[]>
}

export const foodCart: Cart = {
  name: 'the cart',
  siteId: 'rivage-campus',
  menuPath: '/order',
  path: '/order/cart',
  fill: async page => {
    await page.getByRole('link', { name: 'Le Ponton' }).click()
    await press(page, 'Add Roasted tomato soup')
    await press(page, /View in cart/)
    await page.getByLabel('Location').selectOption('Counter by the river')
    await page.getByLabel('Time *').selectOption({ index: 2 })
  },
  dish: 'Roasted tomato soup',
  price: '4.20',
  addAnother: async page => {
    await press(page, 'Continue shopping')
    await press(page, 'Add Pumpkin and ginger soup')
    await press(page, /View in cart/)
  },
  otherPrice: '4.50',
  sum: '8.70',
  confirmed: 'Thank you! Your order is now confirmed',
  paidInVain: 'Your payment was made',
  isGone: /no more available/,
  getPaid: async (gateway, user) => {
    const { orders = [] } = await gateway.getUser(user)
    return orders.filter(({ isPaid }) => isPaid).map(({ totalAmount }) => totalAmount)
  },
}

export const shopCart: Cart = {
  name: 'the cart of the shop',
  siteId: 'mount-tarrin-camp',
  menuPath: '/shop/products?facilityId=tarrin-kiosk',
  path: '/shop/cart',
  fill: async page => {
    const ramen = page.getByRole('listitem').filter({ hasText: 'Miso ramen' })
    await ramen.getByRole('button', { name: 'add one' }).click()
    await press(page, /View in cart|Basket/)
  },
  dish: 'Miso ramen',
  price: '9.90',
  addAnother: page => press(page, 'add one'),
  otherPrice: '9.90',
  sum: '19.80',
  confirmed: 'Your order is now confirmed',
  paidInVain: 'you may have paid for it',
  isGone: /Miso ramen is no longer available/,
  getPaid: async (gateway, user) => {
    const { shopOrders = [] } = await gateway.getUser(user)
    return shopOrders.filter(({ isPaid }) => isPaid).map(({ total }) => total)
  },
}

/** As the restaurants do, the shop of the camp takes payments of both kinds. */
export const offerPayments = (gateway: GatewayClient) => {
  const setupOptions = ['merchant', 'paymentOnPickup'].map(name => ({
    name,
    value: 'true',
    code: name,
  }))
  const availableServices = getServices(shopCart.siteId).map(service =>
    service.name === 'Retail' ? { ...service, setupOptions } : service,
  )
  const call = 'GET /v2/site/availableservices'
  return gateway.script({ call, body: { availableServices }, times: 'always' })
}

/** Signs somebody in where they can fill a cart, and pay for it at once or later. */
export const openMenu = async (page: Page, gateway: GatewayClient, { siteId, menuPath }: Cart) => {
  if (siteId === shopCart.siteId) await offerPayments(gateway)
  const user = await gateway.addUser({ siteId })
  await signIn(page, user, menuPath)
  return user
}
