/*
 * Checks where `getOfferingPath` leads for different kinds of facility and services of the site.
 * Each case sets up one service, so the result shows what that service alone brings about.
 */
import { expect, test } from 'vitest'
import { getOfferingPath } from './getOfferingPath'

const restaurant = 'Food - Non-retail'
const ownPage = 'https://canteen.example'

// A row holds its title, the facility's type, its own page, the service with its module, and the
// expected path.
test.for([
  ['a restaurant', restaurant, undefined, ['Food.Menu'], '/menu'],
  ['one that only takes orders', restaurant, undefined, ['Food.Order'], '/order'],
  ['a restaurant of a site without menus', restaurant, undefined, [], undefined],
  ['one that has a shop', restaurant, undefined, ['Food.Menus'], '/shop/products?facilityId=1'],
  ['one with menus to read', restaurant, undefined, ['Food.Menus', 'Menus'], '/shop/1/products'],
  ['a restaurant with a page of its own', restaurant, ownPage, ['Food.Menus'], ownPage],
  ['a kiosk', 'Food - Retail', undefined, ['Food.Order'], '/order'],
  ['a kiosk where nothing can be ordered', 'Food - Retail', undefined, ['Food.Menu'], '/menu'],
  ['a kiosk of a site without menus', 'Food - Retail', undefined, ['Food.Menus'], undefined],
  ['a place of an unknown kind', 'Food truck', undefined, ['Food.Order'], '/order'],
] as const)('%s', ([, name, externalUrl, [service = '', module = ''], expected]) => {
  // The id `1` is what turns up in the expected shop paths.
  const facility = { id: '1', title: '', facilityType: { name }, externalUrl }
  // The second name of a pair becomes the `module` option. `Food.Menus` with `Menus` gives
  // `/shop/1/products`, and without it `/shop/products?facilityId=1`.
  const services = [
    {
      id: service,
      name: service,
      setupOptions: [{ name: 'module', code: 'module', value: module }],
      navigation: { name: service, isEnabled: true, orderIndex: 0 },
    },
  ]
  expect(getOfferingPath(facility, services)).toBe(expected)
})
