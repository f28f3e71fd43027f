import type { Page } from '@playwright/test'

const things = 'a[href], button, select, input'

/** What a user can reach on a page, of the app or of others: in an open dialog, only what is in it. */
export const findControls = async (page: Page) => {
  const dialog = page.locator('dialog[open]')
  const place =
    (await dialog.count()) > 0 ? dialog.last() : page.locator('#Page, body:not(:has(#Page))')
  const controls = place.locator(things)
  const names = await controls.evaluateAll(elements =>
    elements.map(element => {
      const { labels, disabled } = element as HTMLInputElement
      const name = element.getAttribute('aria-label') ?? labels?.[0]?.textContent
      const isUsable = !disabled && element.ariaDisabled !== 'true' && element.checkVisibility()
      return isUsable ? (name ?? element.textContent).trim() : ''
    }),
  )
  return names.flatMap((name, index) => (name ? { name, control: controls.nth(index) } : []))
}
