/*
 * Follows the basket button through three stages on one store: no order service, a service without
 * a cart, and a cart with a dish in it. The stages build on each other, so their order matters.
 */
import { expect, test } from 'vitest'
import { nobody, provideFakeCore } from '@/helpers/core/provideFakeCore'
import { moduleManager } from '@/helpers/modules/moduleManager'
import { moduleTables, provideModules } from '@/helpers/modules/moduleTables'
import { configureStore, store } from '@/helpers/store/store'
import * as config from '../Orders/config'
import { api } from './api'
import { shopReducer } from './reducers/shopReducer'
import { fakeShopItem } from './types/fakeShopItem'

test('tells the way to the cart and what is in it, where orders are taken', async () => {
  const context = { site: { id: 'camp', name: 'Camp' }, theme: null }
  // The cart is kept by site id, so 'camp' here has to match the site id in the actions below.
  provideFakeCore({ coreReducer: (state = { ...nobody, context }) => state })
  configureStore()
  expect(api.getBasketButtonInfo()).toBeUndefined()
  provideModules({ ...moduleTables, moduleConfigMap: new Map([['./Orders/config', config]]) })
  const setupOptions = [{ name: 'module', code: 'module', value: 'Orders' }]
  await moduleManager.setupFromServices([{ name: 'Food.Orders', setupOptions }])
  // The Shop slice isn't there yet, hence a count of undefined and not 0.
  expect(api.getBasketButtonInfo()).toEqual({ linkTo: '/shop/cart', itemsCount: undefined })
  store.injectReducer('Shop', shopReducer)
  const menuItem = fakeShopItem()
  store.dispatch({ type: 'CART_ADD_ITEM', siteId: 'camp', menuItem, options: {} })
  store.dispatch({ type: 'CART_ITEM_CHANGE_QTY', siteId: 'camp', id: menuItem.id, qty: 3 })
  // Quantities are summed, not lines: one line with a quantity of 3 gives 3.
  expect(api.getBasketButtonInfo()?.itemsCount).toBe(3)
})
