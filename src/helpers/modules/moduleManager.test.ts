/*
 * Checks how services from a site's list become registered modules, and which module then answers
 * for a service type. The first two tests drive `moduleManager` through `setupFromServices` on
 * fake tables, the last one asks `getServingModule` alone. The manager keeps its registry between
 * tests, so the first test, which expects no cart before any setup, has to run before the others.
 */
import { beforeEach, expect, test } from 'vitest'
import { getServingModule } from './getServingModule'
import { moduleManager } from './moduleManager'
import { moduleTables, provideModules } from './moduleTables'
import type { ModuleConfig } from './types'

const config = (moduleId: string, more: Partial<ModuleConfig> = {}): [string, ModuleConfig] => [
  `./${moduleId}/config`,
  { moduleId, cacheVersion: '0', modulePath: '/', pagePaths: {}, ...more },
]

const option = (value: string) => [{ name: 'module', code: 'module', value }]

const cart = { linkTo: '/order/cart', itemsCount: 2 }

beforeEach(() => {
  // Only the tables are replaced here; modules registered by an earlier test stay registered.
  provideModules({
    ...moduleTables,
    moduleConfigMap: new Map([
      config('Sites'),
      config('Order'),
      config('Shop'),
      config('Menus'),
      config('Faq', { initialize: () => false }),
    ]),
    moduleApiMap: new Map([
      ['./Order/api', { getCartButtonInfo: () => cart }],
      ['./Shop/api', { isShop: true }],
    ]),
  })
})

test('modules reach each other by service, and nothing happens where no module serves', async () => {
  const getCart = () => moduleManager.getApi('Food.Order', 'getCartButtonInfo')()
  expect(getCart()).toBeUndefined()
  // `Food.Orders` brings in `Order`, which registers under its own type `Food.Order`, so the cart
  // is found there.
  await moduleManager.setupFromServices([
    { name: 'Food.Orders' },
    { name: 'Faq' },
    { name: 'Survey' },
  ])
  expect(getCart()).toBe(cart)
  // Only `id` and `serviceType` count here: `Food.Order` now leads to the registered `Sites`,
  // whose api lacks the function.
  moduleManager.activate({ id: 'Sites', serviceType: 'Food.Order', api: {} })
  expect(getCart()).toBeUndefined()
  expect(moduleManager.getActiveModuleByServiceType('Sites')?.id).toBe('Sites')
  // One that keeps itself out, and one that the app doesn't have.
  expect(moduleManager.getModuleById('Faq')).toBeUndefined()
  expect(moduleManager.getModuleById('Surveys')).toBeUndefined()
})

test("a site's choice replaces the usual module, and holds until there is another", async () => {
  await moduleManager.setupFromServices([{ name: 'Food.Menus' }])
  expect(moduleManager.getActiveModuleByServiceType('Food.Menus')?.id).toBe('Shop')
  await moduleManager.setupFromServices([{ name: 'Food.Menus', setupOptions: option('Menus') }])
  // An empty list registers `Sites` alone, so `Menus` keeps the service.
  await moduleManager.setupFromServices([])
  expect(moduleManager.getActiveModuleByServiceType('Food.Menus')?.id).toBe('Menus')
})

// A choice counts only if it is exactly a module's id and that module serves the same type: "
// Menus" has a space and `Faq` serves another type, so both give way to `Shop`. The name
// "constructor" shows that inherited object keys are not taken for modules or services.
test.for<[service: string, chosen: string, serving: string | undefined]>([
  ['Food.Menus', 'Menus', 'Menus'],
  ['Food.Menus', ' Menus', 'Shop'],
  ['Food.Menus', 'Faq', 'Shop'],
  ['Food.Menu', 'Menu', 'Menu'],
  ['Food.Orders', '', 'Order'],
  ['ExternalWebsite', '', 'ContentPage'],
  ['Legal', '', 'Legal'],
  ['constructor', 'constructor', undefined],
])('%s with the option "%s" is served by %s', ([name, chosen, serving]) => {
  expect(getServingModule({ name, setupOptions: option(chosen) }, 'code')).toBe(serving)
})
