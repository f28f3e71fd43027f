/*
 * Checks which widgets `getHomeWidgets` picks for a list of services, and in which order. Made-up
 * module tables replace the real ones before each test, so the results don't depend on which
 * modules have a widget at the time.
 */
import { beforeEach, expect, test } from 'vitest'
import { moduleTables, provideModules } from '@/helpers/modules/moduleTables'
import { onDemand } from '@/helpers/modules/onDemand'
import type { SiteService } from '../../types/SiteService'
import { getHomeWidgets } from './getHomeWidgets'

/**
 * The added `name` is what the test recognises a file by.
 */
const file = (name: string) => {
  const view = () => name
  return { ...onDemand(async () => ({ default: view })), name }
}
const withWidget = ['Events', 'Menus', 'Order', 'Sites']

// Faq has pages but no widget, which is the case of a module that serves without showing anything
// here.
beforeEach(() =>
  provideModules({
    ...moduleTables,
    homeWidgetMap: new Map(withWidget.map(id => [`./${id}/components/Widget/index`, file(id)])),
    moduleFileMap: new Map([['./Faq/containers/Faq', file('the pages of Faq')]]),
  }),
)

/**
 * Without `module` the service has no setup options, so its usual module applies.
 */
const service = (name: string, module?: string): SiteService => ({
  id: name,
  name,
  setupOptions: module === undefined ? undefined : [{ code: 'module', value: module }],
  navigation: { name, isEnabled: true, orderIndex: 0 },
})

test.for<[what: string, services: SiteService[], shown: string[]]>([
  [
    'each module once, in the order of the services',
    [service('Food.Order'), service('Event'), service('Food.Menu')],
    ['Order', 'Events'],
  ],
  ['the module that the site has chosen', [service('Food.Menus', 'Menus')], ['Menus']],
  ['the usual module for one that cannot serve', [service('Event', 'Menus')], ['Events']],
  [
    'nothing of what is unknown, missing, not for here or without a widget',
    [service('Laundry'), service('Survey'), service('Sites'), service('Faq')],
    [],
  ],
])('the home page shows %s', ([, services, shown]) => {
  // `toMatchObject` also compares the length of arrays, so a widget too many fails as well.
  expect(getHomeWidgets(services).map(widget => widget.file)).toMatchObject(
    shown.map(name => ({ name })),
  )
})
