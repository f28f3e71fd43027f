/*
 * Checks what works beside the pages: links into the app, the phone's back button, the names of
 * page views, the redirect after a failed start and the tracking of visits. The tests share the
 * real `appHistory`, so those that depend on the address set it first. Device functions and
 * telemetry are mocked, and the listeners that the hooks register are called by hand.
 */
import { expect, test, vi } from 'vitest'
import { render, renderHook } from 'vitest-browser-react'
import { device, provideDevice } from '@/helpers/device/device'
import { appHistory } from '@/helpers/navigation/appHistory'
import { telemetry } from '@/helpers/telemetry/telemetry'
import type { Site } from '../../types/Site'
import { getDeepLinkPath } from './getDeepLinkPath'
import { getServiceName } from './getServiceName'
import { useErrorRedirect } from './useErrorRedirect'
import { useNativeAppEvents } from './useNativeAppEvents'
import { useTrackSiteVisit } from './useTrackSiteVisit'

// The hash is dropped and the query kept, and the app's name is cut only at the start of the path.
// `/Pirex//evil.example` becomes `//evil.example`, which a browser would read as another host, so
// one slash is left.
test.for<[url: string, path: string | undefined]>([
  ['app://site/Pirex/service_request?id=1#top', '/service_request?id=1'],
  ['app://site/service_request', '/service_request'],
  ['app://site/Pirexhome', '/home'],
  ['app://site/content/Pirex', '/content/Pirex'],
  ['https://app.example/Pirex//evil.example', '/evil.example'],
  ['app://site', undefined],
  ['', undefined],
])('the link "%s" opens "%s"', ([url, path]) => {
  expect(getDeepLinkPath(url)).toBe(path)
})

test("a phone's links open their pages; its back button leaves them, and the app after the first and at the login", async () => {
  const stop = vi.fn()
  const onUrlOpen = vi.fn((_listener: (url: string) => void) => stop)
  const onBackButton = vi.fn((_listener: (canGoBack: boolean) => void) => stop)
  const minimize = vi.fn(async () => {})
  provideDevice({ ...device, onUrlOpen, onBackButton, minimize })
  appHistory.push('/home')
  const { unmount } = await renderHook(useNativeAppEvents)
  onUrlOpen.mock.lastCall?.[0]('app://site/Pirex/faq/2')
  expect(appHistory.location.pathname).toBe('/faq/2')
  onBackButton.mock.lastCall?.[0](true)
  // Going back takes effect later, unlike a push, so the address is polled.
  await expect.poll(() => appHistory.location.pathname).toBe('/home')
  expect(minimize).not.toHaveBeenCalled()
  onBackButton.mock.lastCall?.[0](false)
  expect(minimize).toHaveBeenCalledOnce()
  // At the login the app is minimized although there is a page to go back to, hence the second
  // call.
  appHistory.push('/access/login')
  onBackButton.mock.lastCall?.[0](true)
  expect(minimize).toHaveBeenCalledTimes(2)
  await unmount()
  // Once for the link listener and once for the back button listener.
  expect(stop).toHaveBeenCalledTimes(2)
})

test.for<[path: string, name: string | null]>([
  ['/home', 'Home'],
  ['/contacts/1', 'Contacts'],
  ['/content_page/menu', 'Content'],
  ['/testing', null],
])('views of %s are reported as %s', ([path, name]) => {
  expect(getServiceName(path)).toBe(name)
})

test('after a failed start every step leads to the error page', async () => {
  appHistory.replace('/home')
  await renderHook(() => useErrorRedirect(['INDEX_DB_SUPPORT']))
  // The page that is open at the start stays; only the next step is redirected.
  expect(appHistory.location.pathname).toBe('/home')
  appHistory.push('/sites')
  expect(appHistory.location.pathname).toBe('/error')
})

const site = { id: 'campus', name: 'Campus' }
const contract = { id: '7', name: 'River' }
/**
 * Lets the test change site and language between renders while contact and contract stay the same.
 */
const Page = (visit: { site: Site | null; language: string }) => {
  useTrackSiteVisit({ contactId: 'ada', contract, ...visit })
  return null
}

test('page views are reported as soon as the site is known, for every page and language', async () => {
  const view = vi.spyOn(telemetry, 'trackPageView').mockReturnValue()
  appHistory.replace('/home')
  const { rerender } = await render(<Page site={null} language="en-GB" />)
  expect(view).not.toHaveBeenCalled()

  await rerender(<Page site={site} language="en-GB" />)
  expect(view).toHaveBeenCalledExactlyOnceWith({
    properties: {
      siteId: 'campus',
      siteName: 'Campus',
      contactId: 'ada',
      contractId: '7',
      contractName: 'River',
      language: 'en-GB',
      appName: 'Pirex',
      appVersion: '',
      module: 'Home',
    },
  })
  await rerender(<Page site={site} language="fr-FR" />)
  appHistory.push('/faq?id=1')
  // One view for the site, one for the language and one for the new address.
  await vi.waitFor(() => expect(view).toHaveBeenCalledTimes(3))
})
