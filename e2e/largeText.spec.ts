/*
 * Measures the layout of pages on small screens with large letters: words broken over two lines,
 * pages wider than the screen, and bars that cover too much. The helpers measure inside the page
 * and return plain values for the tests to compare. Font sizes are set through a DevTools session,
 * as a user would in the browser, and a page is measured after its text from `pages` has appeared.
 */
import type { Page } from '@playwright/test'
import { press } from './support/press.ts'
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
    // Takes what is on top in the middle of the line and climbs its parents until one is sticky;
    // without one the line is free.
    const isCovered = (y: number) => {
      let element = document.elementFromPoint(innerWidth / 2, y)
      while (element && getComputedStyle(element).position !== 'sticky') {
        element = element.parentElement
      }
      return element !== null
    }
    // One entry per pixel of height: with 211 of 844 lines covered, the share is 0.25.
    const lines = Array.from({ length: innerHeight }, (_, y) => y)
    return lines.filter(isCovered).length / innerHeight
  })

/** Words that go on in the next line. An address may: nobody writes shorter ones for us. */
const getBrokenWords = (page: Page) =>
  page.evaluate(() => {
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT)
    const range = document.createRange()
    const broken: string[] = []
    while (texts.nextNode()) {
      const text = texts.currentNode as Text
      // Hyphens separate words here, since a line may end after one: 'first-aid' counts as 'first'
      // and 'aid'.
      for (const { 0: word, index } of text.data.matchAll(/[^\s-]+/g)) {
        range.setStart(text, index)
        range.setEnd(text, index + word.length)
        const { height } = range.getBoundingClientRect()
        const [line] = range.getClientRects()
        // A word in two lines is about twice as high as its first line: 40 pixels against a limit
        // of 30 for lines of 20. Text that is not displayed has no line and is skipped.
        if (line && height > 1.5 * line.height && !word.includes('@')) broken.push(word)
      }
    }
    return broken
  })

test('Words stay whole on a narrow phone, however large the letters are', async ({
  page,
  gateway,
}) => {
  await page.setViewportSize({ width: 360, height: 780 })
  const session = await page.context().newCDPSession(page)
  await signIn(page, await gateway.addUser())
  await expect(page.getByRole('link', { name: 'Home' })).toBeVisible()
  for (const [path, text] of Object.entries({
    ...pages,
    '/accomodation': 'Confirmed',
    '/account/communication_preferences': 'Would you like',
    '/content_page/Safety%20%26%20first%20aid': 'Defibrillator',
  })) {
    await page.goto(path)
    await expect(page.getByRole('main').getByText(text).first()).toBeVisible()
    for (const standard of [20, 24, 32]) {
      // Changes the size on the loaded page, so the poll gives the layout time to follow.
      await session.send('Page.setFontSizes', { fontSizes: { standard, fixed: 13 } })
      await expect.poll(() => getBrokenWords(page), `${path} at ${standard} px`).toEqual([])
    }
  }
})

test('No page is wider than a phone or half below its bars, with letters twice as large and a long address', async ({
  page,
  gateway,
}) => {
  await page.setViewportSize({ width: 375, height: 844 })
  // 54 letters without a place to break, before the @ even comes.
  const email = `${'amelie'.repeat(9)}@rivage.example`
  await gateway.setSettings({ SUPPORT_EMAIL: email })
  const notice = { id: 'a', title: email, message: email, notificationDate: '2024-03-08T12:00:00Z' }
  // The same address stands in the support setting, the account and a notification, so several
  // pages have to cope with it.
  const user = await gateway.addUser({ context: { email }, notifications: [notice] })
  const session = await page.context().newCDPSession(page)
  // Twice the usual 16 and 13 pixels of Chromium.
  await session.send('Page.setFontSizes', { fontSizes: { standard: 32, fixed: 26 } })
  await signIn(page, user)
  await expect(page.getByRole('link', { name: 'Home' })).toBeVisible()

  for (const [path, text] of Object.entries(pages)) {
    await page.goto(path)
    await expect(page.getByRole('main').getByText(text).first()).toBeVisible()
    const width = await page.evaluate(() => document.documentElement.scrollWidth)
    // Anything that sticks out to the right makes this more than the 375 of the screen. The path
    // names the page that fails.
    expect(width, path).toBe(375)
    expect(await getCoveredShare(page), path).toBeLessThan(0.5)
  }
})

test('The way to the cart keeps its word whole beside two prices and the number of the dish', async ({
  page,
  gateway,
}) => {
  await page.setViewportSize({ width: 320, height: 568 })
  await signIn(page, await gateway.addUser(), '/order')
  await page.getByRole('link', { name: 'Café des Aulnes' }).first().click()
  await page.getByRole('link', { name: 'Ginger lemonade' }).click()
  await press(page, /^Add to cart/)
  // Waits for both prices, since the button is at its fullest with them.
  await expect(page.getByRole('button', { name: /Cart.*€2.00 €2.60/ })).toBeVisible()
  expect(await getBrokenWords(page)).toEqual([])
})
