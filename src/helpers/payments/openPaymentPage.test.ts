/*
 * Plays visits to the payment page on a phone whose browser and links are mocked. Each row acts as
 * the user or the page would, through the listeners that the code under test has registered.
 * Checked are the path that comes back, whether the page was closed, that the link listener is
 * released, and the address that was opened.
 */
import { expect, test, vi } from 'vitest'
import { browserDevice } from '@/helpers/device/browserDevice'
import { provideDevice } from '@/helpers/device/device'
import type { BrowserListeners } from '@/helpers/device/types'
import { settings } from '@/helpers/settings/settings'
import { openPaymentPage } from './openPaymentPage'

type OpenLink = (url: string) => void
type Act = (browser: BrowserListeners, openLink: OpenLink) => void

test.for<[what: string, platform: 'android' | 'ios', act: Act, path?: string]>([
  [
    'leads back to the app, also after a link to another page',
    'ios',
    ({ loadstart }, openLink) => {
      // On an iPhone a link to elsewhere neither ends the visit nor closes the page, so the next
      // address still counts.
      openLink('https://app.example/events')
      loadstart?.('https://app.example/order/checkout/5/Complete?a=b')
    },
    '/order/checkout/5/Complete?a=b',
  ],
  [
    'is closed when a bank leads back by a link',
    'ios',
    (_, openLink) => openLink('https://app.example/order/checkout/5/Complete'),
    '/order/checkout/5/Complete',
  ],
  ['has gone after any link', 'android', (_, openLink) => openLink('app://site')],
  [
    'only names the way back, and is closed',
    'ios',
    ({ loadstart, exit }) => {
      // Neither address starts with the return address and its closing slash: the first only
      // carries it in its query, and order 57 merely begins like order 5.
      loadstart?.('https://bank.example/?next=https://app.example/order/checkout/5/Complete')
      loadstart?.('https://app.example/order/checkout/57/Complete')
      exit?.()
    },
  ],
])('a payment page in front of the app on a phone %s (%s)', async ([, platform, act, path]) => {
  Object.assign(settings, { HOST: 'https://app.example', PAYMENT_HOST: 'https://pay.example' })
  const stopLinks = vi.fn()
  const onUrlOpen = vi.fn((_listener: OpenLink) => stopLinks)
  // Acts while the page is being opened, so the link listener has to be registered before;
  // otherwise the link would reach nobody.
  const openInAppBrowser = vi.fn(async (_: string, browser: BrowserListeners = {}) =>
    act(browser, url => onUrlOpen.mock.lastCall?.[0](url)),
  )
  // Closing fails here in every row, and the path must come back all the same.
  const closeInAppBrowser = vi.fn(() => Promise.reject(new Error('There is none to close')))
  const phone = { openInAppBrowser, closeInAppBrowser, onUrlOpen }
  provideDevice({ ...browserDevice, isNative: true, platform, ...phone })

  const payment = { trackingId: 'a&b', returnPath: '/order/checkout/5' }
  expect(await openPaymentPage(payment)).toBe(path)
  expect(closeInAppBrowser).toHaveBeenCalledTimes(path ? 1 : 0)
  expect(stopLinks).toHaveBeenCalledOnce()
  const address = new URL(openInAppBrowser.mock.lastCall?.[0] ?? '')
  expect(address.origin).toBe('https://pay.example')
  expect(Object.fromEntries(address.searchParams)).toEqual({
    trackingId: 'a&b',
    locale: 'en-US',
    returnUrl: 'https://app.example/order/checkout/5',
  })
})
