/*
 * Opens the widget as a module against a fake back end and checks what somebody sees on the home
 * page. The first test holds the answer back to look at the page while the requests are unknown,
 * then sends them and checks the heading, the tiles, the store and the way to a new request. The
 * second lets the reading fail.
 */
import { expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { openModule } from '@/components/gallery/openModule'
import { fakeBackEnd, holdAnswer } from '@/helpers/fetch/fakeBackEnd'
import { appHistory } from '@/helpers/navigation/appHistory'
import { store } from '@/helpers/store/store'
import Widget from './index'

const getAll = 'GET /v2/servicerequest/list'
/**
 * The ids count up from '0', so a length of 2 gives 'Lamp 0' and 'Lamp 1'.
 */
const createRequests = (length: number) =>
  Array.from({ length }, (_, index) => ({ id: `${index}`, displayTitle: `Lamp ${index}` }))
const listItems = page.getByRole('listitem')

// One service with requests leads to SoleWidget, two services to the carousel. The count of 14 is
// more than the tiles have room for, and 0 is the case of an empty list.
test.for([
  { services: 1, count: 2, button: 'Start Service Request', title: 'Recent requests' },
  { services: 2, count: 14, button: 'Create new request', title: 'Service requests' },
  { services: 2, count: 0, button: 'Create new request', title: 'Service requests' },
])('at a site with $services services, somebody with $count requests', async site => {
  const { services, count, button, title } = site
  const held = holdAnswer()
  const calls = fakeBackEnd({ [getAll]: held.answer })
  await openModule(Widget, '/home', { services })
  // Without this wait the next check could pass before the list has even been asked for.
  await vi.waitFor(() => expect(calls).toHaveLength(1))
  // As long as the answer is held back, nobody can know whether there are requests.
  expect(page.getByText('Make your first').query()).toBeNull()
  held.send(Response.json({ serviceRequests: createRequests(count) }))
  await expect.element(page.getByRole('heading', { name: title })).toBeVisible()
  // Of 14 requests 12 become tiles, while the store, checked next, keeps all 14.
  await expect.poll(() => listItems.elements()).toHaveLength(Math.min(count, 12))
  expect(store.getState().ServiceRequest?.serviceRequests).toHaveLength(count)
  await page.getByRole('button', { name: button }).click()
  expect(appHistory.location.pathname).toBe('/service_request/create')
})

test('nobody is told that they have no requests as long as these could not be read', async () => {
  // No answer is set up for the list, which makes reading it fail.
  fakeBackEnd({})
  await openModule(Widget, '/home', { services: 2 })
  await expect.element(page.getByText('Something went wrong')).toBeVisible()
  await page.getByRole('button', { name: 'Create new request' }).click()
  expect(appHistory.location.pathname).toBe('/service_request/create')
})
