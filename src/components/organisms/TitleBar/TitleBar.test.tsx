/*
 * Checks the title bar in a real browser: the links with their counts, the room they keep beside a
 * long site name, what is left without a session, and where the back button leads. `show` draws
 * the bar in a sample store with no notifications unless told otherwise.
 */
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { SampleStore } from '@/components/gallery/SampleStore'
import { moduleManager } from '@/helpers/modules/moduleManager'
import { appHistory } from '@/helpers/navigation/appHistory'
import '@/components/styles/global.css'
import { CaptionType } from './CaptionType'
import { TitleBar, type TitleBarProps } from './TitleBar'

const show = (props: TitleBarProps = {}, notifications = 0) =>
  render(
    <SampleStore notifications={notifications}>
      <TitleBar {...props} />
    </SampleStore>,
  )

beforeEach(() => localStorage.clear())

// At 0 the link itself is missing, so its text is undefined; 99 is the last count shown in full.
test.each([
  [0, undefined],
  [99, 'Notifications99'],
  [100, 'Notifications99+'],
])('%i notifications are shown as %s', async (count, text) => {
  await show({}, count)
  // Waits until the links are drawn, as `query` below doesn't wait and would also find nothing too
  // early.
  await expect.element(page.getByRole('link', { name: 'Account' })).toBeVisible()
  const link = page.getByRole('link', { name: 'Notifications' }).query()
  expect(link?.textContent).toBe(text)
})

test('shows the cart, and how much is in it when that is known', async () => {
  const getCartInfo = vi.fn()
  // `getApi` returns a function that the bar then calls, so the mock is what it returns and not
  // the cart itself.
  vi.spyOn(moduleManager, 'getApi').mockReturnValue(getCartInfo)
  const cart = page.getByRole('link', { name: 'Cart' })
  getCartInfo.mockReturnValue({ linkTo: '/order/cart' })
  const { unmount } = await show()
  // The anchors make sure that no number follows the word.
  await expect.element(cart).toHaveTextContent(/^Cart$/)
  await unmount()

  getCartInfo.mockReturnValue({ linkTo: '/order/cart', itemsCount: 120 })
  await show()
  // The prefix for screen readers is part of the text, and 120 is cut to 99+.
  await expect.element(cart).toHaveTextContent('Cartproducts: 99+')
})

test('the name of a site, however long, leaves the links their words', async () => {
  // The size of the page outlasts a test, so it is set back even if this one fails.
  onTestFinished(() => page.viewport(375, 667))
  await page.viewport(1024, 768)
  await render(
    <SampleStore site={'Nordhafen University Hospital '.repeat(6)}>
      <TitleBar />
    </SampleStore>,
  )
  const word = page.getByText('Notifications').element()
  // A word broken into several lines would be higher than this.
  expect(word.scrollHeight).toBeLessThan(25)
})

test('offers nothing to somebody who is not signed in', async () => {
  await render(
    <SampleStore isSignedIn={false}>
      <TitleBar />
    </SampleStore>,
  )
  // The locator must match exactly one element, so any second link fails the test.
  await expect.element(page.getByRole('link')).toHaveTextContent('Haldenvoss Campus')
})

test('leads back, and home from the first page of a visit, also on the way back', async () => {
  const { pathname } = appHistory.location
  appHistory.push('/faq')
  await show({ caption: { captionType: CaptionType.DISPLAY_PAGE_TITLE, title: 'Question' } })
  // The push above left an entry to return to. Going back takes a moment, hence the poll.
  await page.getByRole('button', { name: 'Previous' }).click()
  await expect.poll(() => appHistory.location.pathname).toBe(pathname)
  // Now nothing comes before, so the same button replaces the entry with the home page at once.
  await page.getByRole('button', { name: 'Previous' }).click()
  expect(appHistory.location.pathname).toBe('/home')
})
