import { beforeEach, expect, test } from 'vitest'
import { moduleTables, provideModules } from '@/helpers/modules/moduleTables'
import { onDemand } from '@/helpers/modules/onDemand'
import type { SiteService } from '../../types/SiteService'
import { getHomeWidgets } from './getHomeWidgets'

const file = (name: string) => {
  const view = () => name
  return { ...onDemand(async () => ({ default: view })), name }
}
const pages = ['Events', 'Menus', 'Order', 'Shop', 'Sites']

beforeEach(() =>
  provideModules({
    ...moduleTables,
    homeWidgetMap: new Map([['./Menus/components/Widget/index', file('widget of Menus')]]),
    moduleFileMap: new Map(pages.map(id => [`./${id}/containers/${id}`, file(`pages of ${id}`)])),
  }),
)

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
    ['pages of Order', 'pages of Events'],
  ],
  ['its widget, where it has one', [service('Food.Menus', 'Menus')], ['widget of Menus']],
  ['the usual module for one that cannot serve', [service('Event', 'Menus')], ['pages of Events']],
  [
    'nothing of what is unknown, missing or not for here',
    [service('Laundry'), service('Survey'), service('Sites')],
    [],
  ],
])('the home page shows %s', ([, services, shown]) => {
  expect(getHomeWidgets(services).map(widget => widget.file)).toMatchObject(
    shown.map(name => ({ name })),
  )
})
