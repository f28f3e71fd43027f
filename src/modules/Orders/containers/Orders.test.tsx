/*
 * Opens the orders with a menus service that is set up for one module or another, and checks where
 * the app ends up: at the shop's orders or on the error page.
 */
import { expect, test } from 'vitest'
import { openModule } from '@/components/gallery/openModule'
import { appHistory } from '@/helpers/navigation/appHistory'
import Orders from './Orders'

test.for([
  ['Shop', '/shop/orders'],
  ['Menus', '/error'],
])('where %s shows the menus, the orders lead to %s', async ([value, path]) => {
  const setupOptions = [{ name: 'module', code: 'module', value }]
  await openModule(Orders, '/order/history', { services: [{ name: 'Food.Menus', setupOptions }] })
  expect(appHistory.location.pathname).toBe(path)
})
