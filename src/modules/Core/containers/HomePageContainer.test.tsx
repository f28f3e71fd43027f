/*
 * Tests the home page as a whole against a faked back end: services and notifications that fail,
 * widgets that break, and the invitation for guests. Each test starts signed in at a site, with
 * five services and one notification to be fetched. Several failures are provoked on purpose, and
 * the rest of the page has to stay usable.
 */
import type { ComponentType } from 'react'
import { beforeEach, expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { Loadable } from '@/components/templates/Loadable/Loadable'
import { LoadingPage } from '@/components/templates/LoadingPage/LoadingPage'
import { fakeBackEnd, json, status } from '@/helpers/fetch/fakeBackEnd'
import { moduleTables, provideModules } from '@/helpers/modules/moduleTables'
import { onDemand } from '@/helpers/modules/onDemand'
import { appHistory } from '@/helpers/navigation/appHistory'
import { renderWithStore } from '@/helpers/store/renderWithStore'
import { store } from '@/helpers/store/store'
import { telemetry } from '@/helpers/telemetry/telemetry'
import { signInForTest } from '../helpers/signInForTest'
import HomePageContainer from './HomePageContainer'

/**
 * The position in the list becomes the `orderIndex`, from 0 for Event to 4 for Contact.
 */
const services = ['Event', 'Faq', 'Survey', 'Suppliers', 'Contact'].map((name, orderIndex) => ({
  id: name,
  name,
  navigation: { name, isEnabled: true, orderIndex },
}))
/**
 * Has no entry for closing a notification, which is what makes that request fail further down.
 */
const answers = {
  'GET /v2/notification/inapplist': json([{ id: 'a', title: 'Lift', message: '' }]),
  'GET /v2/site/availableservices': json({ availableServices: services }),
}

beforeEach(async () => {
  await signInForTest()
  appHistory.replace('/home')
  // Puts the user at a site before the page is rendered.
  store.dispatch({
    type: 'USER_CONTEXT_RETURNED',
    user: {},
    access: {},
    context: { site: { id: 's', name: 'Campus' } },
  })
})

/**
 * Created outside the component, so that the expectation can name the very error that was thrown.
 */
const failure = new TypeError('no date')
const Broken = () => {
  throw failure
}

/**
 * A widget whose own data could not be fetched; on its own it would offer a retry.
 */
const Unfetched = () => (
  <Loadable data={null} hasFailed onRetry={() => {}}>
    {() => null}
  </Loadable>
)

const open = () => renderWithStore(<HomePageContainer />)

test('services that could not be fetched can be asked for again', async () => {
  // Keeps the expected errors out of the test output.
  vi.spyOn(console, 'error').mockReturnValue()
  fakeBackEnd({ ...answers, 'GET /v2/site/availableservices': status(503) })
  await open()
  await expect.element(page.getByRole('alert')).toHaveTextContent('Something went wrong')
  // The notification still shows, so one failed request does not take the other's content with it.
  await expect.element(page.getByText('Lift')).toBeVisible()

  // From here on the services are answered too, so the retry can succeed.
  fakeBackEnd(answers)
  await page.getByRole('button', { name: 'Retry' }).click()
  await expect.element(page.getByRole('main').getByRole('link', { name: 'Events' })).toBeVisible()
})

test('a notification that could not be closed is still there', async () => {
  vi.spyOn(console, 'error').mockReturnValue()
  const calls = fakeBackEnd(answers)
  await open()
  const notice = page.getByRole('status').filter({ hasText: 'Lift' })
  // Twice, to show that the close button still works after a failure.
  for (const attempt of [1, 2]) {
    await notice.getByRole('button', { name: 'Close' }).click()
    // Only the requests with a body are counted, which leaves out the fetches of the page. The
    // count has to be 1 after the first click and 2 after the second.
    await expect.poll(() => calls.filter(({ body }) => body)).toHaveLength(attempt)
    await expect.element(notice).toHaveTextContent('Something went wrong')
  }
})

test('a widget that breaks or never comes leaves room for the others', async () => {
  vi.spyOn(console, 'error').mockReturnValue()
  const report = vi.spyOn(telemetry, 'trackException').mockReturnValue()
  // Builds an entry for the widget map; `as const` makes it a pair, as `Map` needs it.
  const widget = (name: string, load: () => Promise<{ default: ComponentType }>) =>
    [`./${name}/components/Widget/index`, onDemand(load)] as const
  // One widget for each way to fail: Events throws while rendering, Faq cannot be loaded, Surveys
  // stays on its loading page and Suppliers has no data. Contacts works and comes last, so it
  // shows that the others do not block it.
  provideModules({
    ...moduleTables,
    homeWidgetMap: new Map([
      widget('Events', async () => ({ default: Broken })),
      widget('Faq', () => Promise.reject(new Error('no network'))),
      widget('Surveys', async () => ({ default: LoadingPage })),
      widget('Suppliers', async () => ({ default: Unfetched })),
      widget('Contacts', async () => ({ default: () => <p>Reception: 4400</p> })),
    ]),
  })
  fakeBackEnd(answers)
  await open()
  await expect.element(page.getByText('Reception: 4400')).toBeVisible()
  // Neither the endless loading nor the failed fetch may be seen on the home page.
  await expect.element(page.getByText('Loading...')).not.toBeVisible()
  await expect.element(page.getByText('Something went wrong')).not.toBeVisible()
  // Exactly one report is expected, for the widget that threw; the one that could not be loaded
  // must not add a second.
  expect(report.mock.calls).toMatchObject([[{ exception: failure }]])
})

test('a guest is invited to register, and comes back here', async () => {
  store.dispatch({ type: 'LOGGED_IN', username: 'guest_user', isGuest: true })
  // Sets the site again after the guest's login, so that the page opens with both in the store.
  store.dispatch({
    type: 'USER_CONTEXT_RETURNED',
    user: {},
    access: {},
    context: { site: { id: 's', name: 'Campus' } },
  })
  fakeBackEnd(answers)
  await open()
  await page.getByRole('button', { name: 'Register' }).click()
  // The home page goes along as the origin, which is what brings the guest back after registering.
  expect(appHistory.location).toMatchObject({
    pathname: '/guest/register',
    state: { from: { pathname: '/home' } },
  })
})
