import { expect, test } from 'vitest'
import { getOfferingPath } from './getOfferingPath'

const restaurant = 'Food - Non-retail'
const ownPage = 'https://canteen.example'

test.for([
  ['a restaurant', restaurant, undefined, [], '/menu'],
  ['a restaurant of a site with menus', restaurant, undefined, ['Food.Menus'], '/shop'],
  ['a restaurant with a page of its own', restaurant, ownPage, ['Food.Menus'], ownPage],
  ['a kiosk', 'Food - Retail', undefined, ['Food.Menus'], '/order'],
  ['a place of an unknown kind', 'Food truck', undefined, [], '/order'],
] as const)('%s', ([, name, externalUrl, services, expected]) => {
  const facility = { id: '1', title: '', facilityType: { name }, externalUrl }
  const toService = (service: string) => ({
    id: service,
    name: service,
    navigation: { name: service, isEnabled: true, orderIndex: 0 },
  })
  expect(getOfferingPath(facility, services.map(toService))).toBe(expected)
})
