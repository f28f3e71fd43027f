/*
 * Renders the connected notification list in a browser, with the app's own store and a faked back
 * end. Before each test a user is signed in, page paths are provided for three modules, and the
 * site gets its services. `open` then fakes the list and the closing of a notification, renders,
 * and returns the recorded calls, from which the tests read what was closed and in which order.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { fakeBackEnd, json, type SentCall } from '@/helpers/fetch/fakeBackEnd'
import { moduleTables, provideModules } from '@/helpers/modules/moduleTables'
import { appHistory } from '@/helpers/navigation/appHistory'
import { renderWithStore } from '@/helpers/store/renderWithStore'
import { store } from '@/helpers/store/store'
import { returnUserContext } from '../api/returnUserContext'
import { signInForTest } from '../helpers/signInForTest'
import { userContext } from '../mockResponse/userContext'
import NotificationsListContainer from './NotificationsListContainer'

/**
 * Each entry is a case of its own: the first has an HTML entity in its title and a slash in its
 * content id, the second ends up without a date, and the third has a survey in place of a service.
 */
const notifications = [
  {
    id: 'a',
    title: 'Fish &amp; chips',
    message: 'On Friday',
    serviceId: 'Content',
    contentId: 'c/1',
  },
  { id: 'b', title: 'Quiz night', message: 'In the bar', serviceId: 'Events', eventId: 'e1' },
  { id: 'c', title: 'Your lunch', message: 'How was it?', surveyId: 's1', surveyUrl: 'https://s' },
].map(notification => ({
  ...notification,
  notificationDate: notification.id === 'b' ? null : new Date('2024-03-08T12:00').toISOString(),
}))

/**
 * Makes one entry for the module map, such as `./Content/config` for `Content`. `as const` keeps
 * it a tuple, which the `Map` constructor needs for its types.
 */
const config = (moduleId: string, page: string, path: string) =>
  [
    `./${moduleId}/config`,
    { moduleId, cacheVersion: '0', modulePath: '', pagePaths: { [page]: path } },
  ] as const

beforeEach(async () => {
  vi.spyOn(console, 'error').mockReturnValue()
  await signInForTest()
  fakeBackEnd({})
  await store.dispatch(returnUserContext(userContext))
  provideModules({
    ...moduleTables,
    moduleConfigMap: new Map([
      config('Content', 'ContentDetails', '/content/:id/details'),
      config('Events', 'EventDetails', '/events/details/:id'),
      config('Surveys', 'Survey', '/surveys/:id'),
    ]),
  })
  // The site has no events.
  const services = ['Content', 'Survey'].map(name => ({
    id: name,
    name,
    navigation: { name, isEnabled: true, orderIndex: 0 },
  }))
  store.dispatch({ type: 'AVAILABLE_SERVICES_DEFINED', services })
})

/** Refuses to close what `keeps` names. */
const open = async (keeps: string[] = []) => {
  const close = ({ body }: SentCall) => {
    const { notificationId } = body as { notificationId: string }
    return new Response(null, { status: keeps.includes(notificationId) ? 500 : 202 })
  }
  const calls = fakeBackEnd({
    'GET /v2/notification/inapplist': json(notifications),
    'POST /v2/notification/close': close,
  })
  await renderWithStore(<NotificationsListContainer />)
  // Once a title shows, the list has been fetched, so the first recorded call is the list and
  // closings start at index 1.
  await expect.element(page.getByText('Quiz night')).toBeVisible()
  return calls
}

const tiles = () => page.getByRole('listitem')
const tileOf = (title: string) => tiles().filter({ hasText: title })

test('opens what a notification is about, where the site has such things', async () => {
  const calls = await open()
  await expect.element(tileOf('Fish & chips')).toHaveTextContent('Fri, 03/08/2024')
  // The path for events is configured, but the site lacks that service, so there is nothing to
  // link to.
  expect(tileOf('Quiz night').getByText('See more').elements()).toEqual([])
  await expect.element(tileOf('Quiz night')).not.toHaveTextContent('Invalid Date')

  await tileOf('Your lunch').getByRole('button', { name: 'See more' }).click()
  expect(appHistory.location).toMatchObject({
    pathname: '/surveys/s1',
    state: { surveyUrl: 'https://s' },
  })
  // Still just the list: opening the survey has closed nothing, unlike the content link below.
  expect(calls).toHaveLength(1)
  await tileOf('Fish & chips').getByRole('link', { name: 'See more' }).click()
  // The slash of `c/1` is encoded, so that the id stays a single segment of the path.
  expect(appHistory.location.pathname).toBe('/content/c%2F1/details')
  await expect.poll(() => calls[1]?.body).toEqual({ notificationId: 'a' })
})

test('tells what could not be cleared, and lets it be closed again', async () => {
  const calls = await open(['b'])
  await page.getByRole('button', { name: 'Clear' }).click()
  // The first click merely opens the dialog; the button inside it sends the closings.
  expect(calls).toHaveLength(1)
  await page.getByRole('alertdialog').getByRole('button', { name: 'Clear' }).click()
  await expect.element(page.getByRole('alert')).toHaveTextContent('Something went wrongQuiz night')
  await expect.poll(() => tiles().elements()).toHaveLength(1)

  await tileOf('Quiz night').getByRole('button', { name: 'Close' }).click()
  // Clearing sends a, b and c. Since b got a 500 it stays in the list, and its own button sends b
  // once more.
  await expect
    .poll(() => calls.slice(1).map(({ body }) => body))
    .toEqual(['a', 'b', 'c', 'b'].map(notificationId => ({ notificationId })))
})
