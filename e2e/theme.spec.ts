/*
 * Checks colours and the title bar while pages change. Where only the end matters, computed styles
 * are read from the page. Where something must not happen even for a moment, an observer inside
 * the page leaves a mark on the root element, and the test looks for that mark at the end. The
 * observers live in the current document, so they have to be set after the first `goto`, and the
 * way from there has to stay within the app.
 */
import { signIn } from './support/signIn.ts'
import { submitLogin } from './support/submitLogin.ts'
import { expect, test } from './support/test.ts'

test("People see their organisation's colours while they are signed in, else the brand's", async ({
  page,
  gateway,
}) => {
  await gateway.setSettings({ APP_NAME: 'Orlan' })
  const body = { id: 'blue', name: 'Blue', settings: [{ key: 'mainColor', value: '#283897' }] }
  await gateway.script({ call: 'GET /v2/user/theme', body })
  // Reads the variable as it applies to the root element, wherever it was set.
  const readColor = () =>
    page.evaluate(() =>
      getComputedStyle(document.documentElement).getPropertyValue('--color-primary'),
    )

  await page.goto('/')
  expect(await readColor()).toBe('#2b7a78')
  await signIn(page, await gateway.addUser())
  // The colour is read only once below, so the home page has to be there first.
  await expect(page.getByRole('heading', { name: 'Services' })).toBeVisible()
  expect(await readColor()).toBe('#283897')

  await page.goto('/logout')
  await page.getByRole('button', { name: 'Log out' }).click()
  // The colour may change a moment after the press, hence the poll.
  await expect.poll(readColor).toBe('#2b7a78')
})

test('From the login on the title bar never leaves, also while a page is on its way', async ({
  page,
  gateway,
}) => {
  const user = await gateway.addUser()
  // Each answer takes a while, which gives a missing title bar time to show.
  await gateway.script({ call: '*', delay: 100, times: 'always' })
  await page.goto('/')
  await expect(page.getByRole('banner')).toBeVisible()
  await page.evaluate(() => {
    // The mark is not taken back when the header returns, so a short gap is still found at the
    // end. Observers run after a batch of changes: a header replaced in one go doesn't count as
    // gone.
    const watch = () => {
      if (!document.querySelector('header')) document.documentElement.dataset.bare = 'yes'
    }
    new MutationObserver(watch).observe(document.body, { childList: true, subtree: true })
  })
  await submitLogin(page, user)
  await page.getByRole('link', { name: 'More', exact: true }).click()
  await page.getByRole('link', { name: 'FAQ' }).click()
  await page.getByRole('link', { name: 'Getting here' }).click()
  await expect(page).toHaveTitle('Getting here – Questions – Pirex')
  await expect(page.locator('html')).not.toHaveAttribute('data-bare')
})

test('The login form keeps its colours, and has no links above it, while the first page comes', async ({
  page,
  gateway,
}) => {
  const user = await gateway.addUser()
  await gateway.script({ call: '*', delay: 100, times: 'always' })
  await page.goto('/')
  await page.getByLabel('Email').fill(user.context.email)
  await page.evaluate(() => {
    const root = document.documentElement
    const watch = () => {
      // The home page may have colours and links, so only the time on the login page counts.
      if (window.location.pathname !== '/access/login') return
      if (root.style.length > 0 || document.querySelector('header a')) root.dataset.changed = 'yes'
    }
    new MutationObserver(watch).observe(root, { attributes: true, childList: true, subtree: true })
  })
  await submitLogin(page, user)
  await page.waitForURL('/home')
  // The colours have arrived by now, so the missing mark below means that they came after the
  // login page was left.
  await expect(page.locator('html')).toHaveAttribute('style', /--color-primary/)
  await expect(page.locator('html')).not.toHaveAttribute('data-changed')
})

test('In the colours of the system, what is chosen still stands out', async ({ page, gateway }) => {
  // Forced colours replace the page's own backgrounds with those of the system, so a choice shown
  // by a custom colour alone would vanish.
  await page.emulateMedia({ forcedColors: 'active', reducedMotion: 'reduce' })
  await signIn(page, await gateway.addUser(), '/events')
  const getGround = (name: string) =>
    page
      .getByRole('button', { name, exact: true })
      .evaluate(button => getComputedStyle(button).backgroundColor)
  await page.getByRole('button', { name: 'Today' }).click()
  // The ground of "Tomorrow" is read once, for comparison; that of "Today" is read again until it
  // differs.
  await expect.poll(() => getGround('Today')).not.toBe(await getGround('Tomorrow'))
})
