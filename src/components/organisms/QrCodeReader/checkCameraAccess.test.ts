/*
 * Checks which answers about the camera let a scanner open, with one row for each kind of machine.
 * The third and sixth rows differ only in isNative: a denied browser stays shut, while a phone may
 * ask again.
 */
import { expect, test, vi } from 'vitest'
import { device, provideDevice } from '@/helpers/device/device'
import type { Permission } from '@/helpers/device/types'
import { checkCameraAccess } from './checkCameraAccess'

interface Machine {
  browser?: string
  isNative?: boolean
  known?: Permission
  asked?: Permission
}

test.each<[Machine, isAllowed: boolean]>([
  [{ known: 'granted' }, true],
  [{ known: 'prompt' }, true],
  [{ known: 'denied', asked: 'granted' }, false],
  [{ known: 'denied', browser: 'Firefox/150.0' }, true],
  [{ known: undefined }, true],
  [{ isNative: true, known: 'denied', asked: 'granted' }, true],
  [{ isNative: true, known: 'denied', asked: 'denied' }, false],
])('with %o a scanner may open: %s', async ({ browser, isNative, known, asked }, isAllowed) => {
  if (browser) vi.spyOn(navigator, 'userAgent', 'get').mockReturnValue(browser)
  provideDevice({
    ...device,
    isNative: Boolean(isNative),
    // A row without a known permission stands for a device that cannot tell, so the question
    // rejects instead of giving an answer.
    getCameraPermission: async () => known ?? Promise.reject(new TypeError('camera is unknown')),
    requestCameraPermission: async () => asked ?? 'prompt',
  })
  expect(await checkCameraAccess()).toBe(isAllowed)
})
