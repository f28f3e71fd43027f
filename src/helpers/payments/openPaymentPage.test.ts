import { expect, test, vi } from 'vitest'
import { browserDevice } from '@/helpers/device/browserDevice'
import { provideDevice } from '@/helpers/device/device'
import type { BrowserListeners } from '@/helpers/device/types'
import { settings } from '@/helpers/settings/settings'
import { openPaymentPage } from './openPaymentPage'

test.for<[what: string, act: (browser: BrowserListeners) => void, path: string | undefined]>([
  [
    'leads back to the app',
    ({ loadstart }) => loadstart?.('https://app.example/order/checkout/5/Complete?a=b'),
    '/order/checkout/5/Complete?a=b',
  ],
  [
    'only names the way back, and is closed',
    ({ loadstart, exit }) => {
      loadstart?.('https://bank.example/?next=https://app.example/order/checkout/5/Complete')
      loadstart?.('https://app.example/order/checkout/57/Complete')
      exit?.()
    },
    undefined,
  ],
])('a payment page in front of the app on a phone %s', async ([, act, path]) => {
  Object.assign(settings, { HOST: 'https://app.example', PAYMENT_HOST: 'https://pay.example' })
  const openInAppBrowser = vi.fn(async (_: string, browser: BrowserListeners = {}) => act(browser))
  const closeInAppBrowser = vi.fn(async () => {})
  const phone = { isNative: true, platform: 'ios', openInAppBrowser, closeInAppBrowser } as const
  provideDevice({ ...browserDevice, ...phone })

  const payment = { trackingId: 'a&b', returnPath: '/order/checkout/5' }
  expect(await openPaymentPage(payment)).toBe(path)
  expect(closeInAppBrowser).toHaveBeenCalledTimes(path ? 1 : 0)
  const address = new URL(openInAppBrowser.mock.lastCall?.[0] ?? '')
  expect(address.origin).toBe('https://pay.example')
  expect(Object.fromEntries(address.searchParams)).toEqual({
    trackingId: 'a&b',
    locale: 'en-US',
    returnUrl: 'https://app.example/order/checkout/5',
  })
})
