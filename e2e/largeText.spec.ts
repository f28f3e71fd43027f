import type { Page } from '@playwright/test'
import { signIn } from './support/signIn.ts'
import { expect, test } from './support/test.ts'

/** What each page shows when it is there. */
const pages = {
  '/home': 'See all',
  '/services': 'Requests',
  '/notifications': 'Clear',
  '/sites': 'Lyon',
  '/account': 'Full name',
  '/error': 'contact our support',
  '/events/details/yoga-class': 'Mats are there',
  '/feedback': 'We are all ears',
}

/** How much of the screen lies below bars that stay in view. */
const getCoveredShare = (page: Page) =>
  page.evaluate(() => {
    const isCovered = (y: number) => {
      let element = document.elementFromPoint(innerWidth / 2, y)
      while (element && getComputedStyle(element).position !== 'sticky') {
        element = element.parentElement
      }
      return element !== null
    }
    const lines = Array.from({ length: innerHeight }, (_, y) => y)
    return lines.filter(isCovered).length / innerHeight
  })

test('No page is wider than a phone or half below its bars, with letters twice as large and a long address', async ({
  page,
  gateway,
}) => {
  await page.setViewportSize({ width: 375, height: 844 })
  const email = `${'amelie'.repeat(9)}@rivage.example`
  await gateway.setSettings({ SUPPORT_EMAIL: email })
  const notice = { id: 'a', title: email, message: email, notificationDate: '2024-03-08T12:00:00Z' }
  const user = await gateway.addUser({ context: { email }, notifications: [notice] })
  const session = await page.context().newCDPSession(page)
  await session.send('Page.setFontSizes', { fontSizes: { standard: 32, fixed: 26 } })
  await signIn(page, user)
  await expect(page.getByRole('link', { name: 'Home' })).toBeVisible()

  for (const [path, text] of Object.entries(pages)) {
    await page.goto(path)
    await expect(page.getByRole('main').getByText(text).first()).toBeVisible()
    const width = await page.evaluate(() => document.documentElement.scrollWidth)
    expect(width, path).toBe(375)
    expect(await getCoveredShare(page), path).toBeLessThan(0.5)
  }
})
