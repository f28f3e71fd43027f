import type { Page } from '@playwright/test'

/** Pays as the form of the payment page does, but without the way back to the app. */
export const payAndClose = async (page: Page, price: string) => {
  await page.evaluate(async total => {
    const body = new URLSearchParams({ total, outcome: 'Complete' })
    await fetch(location.href, { method: 'POST', body, redirect: 'manual' })
  }, price)
  await page.close()
}
