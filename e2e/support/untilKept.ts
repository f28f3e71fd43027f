import type { Page } from '@playwright/test'

/** Waits until the device has all that the app needs without a network. */
export const untilKept = (page: Page) =>
  page.evaluate(async () => {
    await navigator.serviceWorker.ready
  })
