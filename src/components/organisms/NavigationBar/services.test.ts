/*
 * Checks the functions that choose, order, name and link the services of the navigation, without
 * rendering anything. Small builders fill in a valid service, so each case states only what
 * matters to it.
 */
import { expect, test } from 'vitest'
import type { Label } from '@/helpers/languages/types'
import { getNavServices } from './getNavServices'
import { getServiceLabel } from './getServiceLabel'
import { getServicePath } from './getServicePath'
import { isActiveService } from './isActiveService'
import type { NavService } from './NavService'

const createService = (
  type: NavService['name'],
  name = 'Name',
  rest: Partial<NavService> = {},
): NavService => ({
  id: `${type} ${name}`,
  name: type,
  navigation: { name, isEnabled: true, orderIndex: 1 },
  ...rest,
})

/**
 * The option is written `ExternalUrl` here but asked for as `externalUrl`, so the lookup has to
 * bridge the case.
 */
const createWebsite = (value: string) =>
  createService('ExternalWebsite', 'Name', { setupOptions: [{ name: 'ExternalUrl', value }] })

const at = (orderIndex: number, isEnabled = true) => ({
  navigation: { name: 'Name', isEnabled, orderIndex },
})

test('offers what is enabled and known, in the order of the site', () => {
  // `MyAccount` would come first by its index but is kept out of the bar. `constructor` is a name
  // that plain objects inherit, so a careless lookup would take it for a known type.
  const services = [
    createService('Faq', 'Name', at(3)),
    createService('Event', 'Name', at(1)),
    createService('Survey', 'Name', at(2, false)),
    createService('MyAccount', 'Name', at(0)),
    { ...createService('Stay', 'Name', at(0)), name: 'constructor' },
  ]
  expect(getNavServices(services).map(({ name }) => name)).toEqual(['Event', 'Faq'])
})

test.each([
  [createService('Faq'), '/faq'],
  [createService('ContentPage', 'Safety & first/aid'), '/content_page/Safety%20%26%20first%2Faid'],
  [createWebsite('https://intranet.example'), 'https://intranet.example'],
  [createWebsite(' www.menu.example/today'), 'https://www.menu.example/today'],
  [createWebsite(''), '/external'],
])('leads to the pages of the service or to its address', (service, path) => {
  expect(getServicePath(service)).toBe(path)
})

test('a page of the site is active whatever its name is made of', () => {
  const page = createService('ContentPage', 'Safety & first/aid')
  // The path holds the name encoded, with `%2F` for its slash, so both functions must encode it
  // alike.
  expect(isActiveService(page, getServicePath(page))).toBe(true)
})

test('names pages as the site does, and services in the language of the user', () => {
  // Returns the key and the transform together, so that a test sees both.
  const label: Label = (key, options) => `${key} ${options?.textTransform}`
  expect(getServiceLabel(createService('ContentPage', 'Getting here'), label)).toMatch(
    'Getting here',
  )
  expect(getServiceLabel(createService('Stay'), label)).toBe('Stays capitalize')
})

// `/order/history` lies below the path of `Food.Order` but belongs to `Food.Orders`. `Sur Name`
// ends in `Name`, yet not in `/Name`, so the slash keeps the two pages apart.
test.each([
  ['Faq', '/faq/42', true],
  ['Food.Order', '/order/cart', true],
  ['Food.Order', '/order/history', false],
  ['Food.Orders', '/order/history', true],
  ['Content', '/content_page/Name', false],
  ['ContentPage', '/content_page/Name', true],
  ['ContentPage', '/content_page/Sur Name', false],
] as const)('%s is active at %s: %s', (type, path, isActive) => {
  expect(isActiveService(createService(type), path)).toBe(isActive)
})
