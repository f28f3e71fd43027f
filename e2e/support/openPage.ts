import { expect, type Page } from '@playwright/test'

/** Goes to a page without loading the app anew, and waits until all of it is there. */
export const openPage = async (page: Page, path: string, loading = 'Loading...') => {
  await page.evaluate(to => {
    history.pushState(null, '', to)
    dispatchEvent(new PopStateEvent('popstate'))
  }, path)
  await expect(page.getByRole('heading').first()).toBeVisible()
  await expect(page.getByText(loading)).toHaveCount(0)
}
