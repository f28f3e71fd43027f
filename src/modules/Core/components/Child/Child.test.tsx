/*
 * Renders Child within a small set of routes and checks where a path ends: at the pages of a
 * module, at a loading or retry notice, on the error page or at home. The module table is replaced
 * before each test, so the texts "Pages of …" tell which module was chosen. Paths are set through
 * the shared appHistory, whose location the tests read afterwards.
 */
import { beforeEach, expect, test } from 'vitest'
import { render } from 'vitest-browser-react'
import { Route, Switch } from 'wouter'
import { loadTexts } from '@/helpers/languages/texts'
import { moduleTables, provideModules } from '@/helpers/modules/moduleTables'
import { onDemand } from '@/helpers/modules/onDemand'
import { appHistory } from '@/helpers/navigation/appHistory'
import type { SetupOption, SiteService } from '../../types/SiteService'
import { Child } from './Child'

const service = (name: string, ...setupOptions: SetupOption[]): SiteService => ({
  id: name,
  name,
  setupOptions,
  navigation: { name, isEnabled: true, orderIndex: 0 },
})

/**
 * An entry of the module file map: the key is the path of the module's root component, the value
 * loads a component that just prints the id. For "Faq" the key is "./Faq/containers/Faq".
 */
const pagesOf = (id: string) =>
  [`./${id}/containers/${id}`, onDemand(async () => ({ default: () => `Pages of ${id}` }))] as const

// The texts must be there before anything renders, as the tests look for English wording. The
// other module tables stay as they are; there is no file for a survey module, which one of the
// cases below relies on.
beforeEach(async () => {
  await loadTexts('en-US')
  provideModules({
    ...moduleTables,
    moduleFileMap: new Map([
      pagesOf('Faq'),
      pagesOf('Order'),
      pagesOf('Orders'),
      pagesOf('Sites'),
      pagesOf('ServiceRequest'),
    ]),
    Progress: () => 'Loading',
  })
})

/**
 * The path has to be set before rendering, because the routes read it at once. Switch takes the
 * first route that matches, so "/error" and "/home" never reach Child, and a redirect to either
 * ends there.
 */
const open = (path: string, data?: SiteService[], hasFailed = false) => {
  appHistory.replace(path)
  return render(
    <Switch>
      <Route path="/error">Error</Route>
      <Route path="/home">Home</Route>
      <Route path="/:serviceRoot/*?">
        <Child services={{ data, hasFailed, onRetry: () => {} }} />
      </Route>
    </Switch>,
  )
}

// Services that are undefined stand for a list that hasn't arrived. "/sites" still shows its pages
// then, even after a failure, while "/faq" has to wait or offers another try.
test.for<[path: string, services: SiteService[] | undefined, hasFailed: boolean, pages: string]>([
  ['/faq/12', [service('Faq')], false, 'Pages of Faq'],
  ['/menu', [service('Food.Menu', { code: 'module', value: 'Menu' })], false, 'Pages of Order'],
  // The orders of a site that has only the shop.
  [
    '/order/history',
    [service('Food.Orders', { code: 'module', value: 'Orders' })],
    false,
    'Pages of Orders',
  ],
  // The code of a place takes people to its site.
  ['/service_request/qr/camp/hut', [], false, 'Pages of ServiceRequest'],
  ['/sites', undefined, true, 'Pages of Sites'],
  ['/faq', undefined, false, 'Loading...'],
  ['/faq', undefined, true, 'Retry'],
])('%s shows the pages of its service', async ([path, services, hasFailed, pages]) => {
  const page = await open(path, services, hasFailed)
  await expect.element(page.getByText(pages)).toBeInTheDocument()
  // Showing pages, waiting or failing to load must leave the address alone.
  expect(appHistory.location.pathname).toBe(path)
})

test.for<[path: string, services: SiteService[]]>([
  ['/faq', []],
  ['/service_request/create', []],
  // Ordering is another service than the orders.
  ['/order/history', [service('Food.Orders')]],
  // The app has no such module.
  ['/surveys', [service('Survey')]],
])('%s leads to the error page where the site lacks it', async ([path, services]) => {
  // Set beforehand, so that the check at the end can see it being removed. If it stayed, the next
  // login could lead back to a page the site lacks.
  sessionStorage.setItem('returnUrl', path)
  await open(path, services)
  expect(appHistory.location).toMatchObject({
    pathname: '/error',
    state: {
      from: { pathname: path },
      errorBody: expect.stringContaining('not available on this'),
    },
  })
  expect(sessionStorage.getItem('returnUrl')).toBeNull()
})

test('a path of no service leads home', async () => {
  // Both the setup and the redirect replace the entry, so the length stays the same. A pushed
  // redirect would let the back button return to "/nowhere", which would redirect again.
  const { length } = history
  await open('/nowhere', [service('Faq')])
  expect(appHistory.location).toMatchObject({
    pathname: '/home',
    state: { from: { pathname: '/nowhere' } },
  })
  expect(history.length).toBe(length)
})
