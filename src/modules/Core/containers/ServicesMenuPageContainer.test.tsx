/*
 * Checks which services the menu page lists, in which order, and from which one on. `open` fakes
 * the services of the site, sets the address with its `start`, and renders the page; the tests
 * then compare the links or the place the user ends up in.
 */
import { beforeEach, expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { fakeBackEnd, json } from '@/helpers/fetch/fakeBackEnd'
import { appHistory } from '@/helpers/navigation/appHistory'
import { renderWithStore } from '@/helpers/store/renderWithStore'
import { store } from '@/helpers/store/store'
import { signInForTest } from '../helpers/signInForTest'
import type { SetupOption } from '../types/SiteService'
import ServicesMenuPageContainer from './ServicesMenuPageContainer'

/**
 * The order index serves as the id too. `navigation` is spread last, so a test can override the
 * name or switch the service off.
 */
const offer = (name: string, orderIndex: number, navigation = {}, options?: SetupOption[]) => ({
  id: `${orderIndex}`,
  name,
  setupOptions: options,
  navigation: { name, isEnabled: true, orderIndex, ...navigation },
})

/**
 * Listed out of order on purpose. The page must sort by index and leave out the account and the
 * disabled events.
 */
const availableServices = [
  offer('ContentPage', 5, { name: 'Safety & first aid' }),
  offer('ExternalWebsite', 4, { name: 'Intranet' }, [
    { name: 'externalUrl', code: 'externalUrl', value: 'https://intranet.example/' },
  ]),
  offer('Faq', 2),
  offer('MyAccount', 1),
  offer('Event', 3, { isEnabled: false }),
  offer('Contact', 0),
]

beforeEach(async () => {
  await signInForTest()
  store.dispatch({
    type: 'USER_CONTEXT_RETURNED',
    user: {},
    access: {},
    context: { site: { id: 's', name: 'Campus' } },
  })
})

const open = async (path: string, services: object[]) => {
  fakeBackEnd({ 'GET /v2/site/availableservices': json({ availableServices: services }) })
  appHistory.replace(path)
  await renderWithStore(<ServicesMenuPageContainer />)
}

/**
 * The four services that remain, by index 0, 2, 4 and 5.
 */
const all = [
  '/contacts',
  '/faq',
  'https://intranet.example/',
  '/content_page/Safety%20%26%20first%20aid',
]

test.for([
  ['/services', all],
  ['/services?start=2', all.slice(2)],
  ['/services?start=next', all],
] as const)('%s leads to the services that follow', async ([path, addresses]) => {
  await open(path, availableServices)
  const links = page.getByRole('main').getByRole('link')
  await expect.element(links.first()).toBeVisible()
  expect(links.elements().map(link => link.getAttribute('href'))).toEqual(addresses)
})

test('after the last service there is nothing', async () => {
  // Nine lies beyond the four entries, which gives an empty result and no redirect.
  await open('/services?start=9', availableServices)
  await expect.element(page.getByText('Your selection did not return any result.')).toBeVisible()
})

test('a site without services has no menu', async () => {
  await open('/services', [])
  await expect.poll(() => appHistory.location.pathname).toBe('/')
})
