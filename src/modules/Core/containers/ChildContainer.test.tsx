/*
 * Opens the path of a service that the store does not list yet and expects its pages to appear.
 * The store starts with an outdated site and service list, while the faked back end answers with
 * newer ones, so the test passes only if the container asks again.
 */
import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { Route } from 'wouter'
import { fakeBackEnd, json } from '@/helpers/fetch/fakeBackEnd'
import { moduleTables, provideModules } from '@/helpers/modules/moduleTables'
import { onDemand } from '@/helpers/modules/onDemand'
import { appHistory } from '@/helpers/navigation/appHistory'
import { renderWithStore } from '@/helpers/store/renderWithStore'
import { store } from '@/helpers/store/store'
import { signInForTest } from '../helpers/signInForTest'
import { userContext } from '../mockResponse/userContext'
import { ChildContainer } from './ChildContainer'

/**
 * The least a service needs here: enabled, and with a name for the navigation.
 */
const service = (name: string) => ({
  id: name,
  name,
  navigation: { name, isEnabled: true, orderIndex: 0 },
})

test('a service that the last visit knew nothing of opens, also at another site', async () => {
  await signInForTest()
  // Stands in for the module's real pages, under the key by which the Faq service is looked up.
  const pages = onDemand(async () => ({ default: () => 'Pages of Faq' }))
  provideModules({ ...moduleTables, moduleFileMap: new Map([['./Faq/containers/Faq', pages]]) })
  // The site the user has left since; the faked user context brings another one.
  store.dispatch({
    type: 'USER_CONTEXT_RETURNED',
    user: {},
    access: {},
    context: { site: { id: 'left', name: 'Left since' } },
  })
  // Only Event is known, so '/faq' matches no service at first.
  store.dispatch({ type: 'AVAILABLE_SERVICES_DEFINED', services: [service('Event')] })
  fakeBackEnd({
    'GET /v2/user/context': json(userContext),
    'GET /v2/site/availableservices': json({ availableServices: [service('Faq')] }),
  })
  appHistory.replace('/faq')
  await renderWithStore(<Route path="/:serviceRoot/*?" component={ChildContainer} />)
  await expect.element(page.getByText('Pages of Faq')).toBeVisible()
  // The path must be kept: a redirect while the service was still unknown would show here.
  expect(appHistory.location.pathname).toBe('/faq')
})
