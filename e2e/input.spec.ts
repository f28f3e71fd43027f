/*
 * Tries out mouse, keyboard, back button and a low screen where quick or unusual input could go
 * wrong. The tests sign in at the page they need, and work with real key presses and positions,
 * because focus and what lies on top are what they check.
 */
import { signIn } from './support/signIn.ts'
import { expect, test } from './support/test.ts'

test('A double click opens a dialog, and does not close it again', async ({ page, gateway }) => {
  await page.setViewportSize({ width: 1280, height: 800 })
  await signIn(page, await gateway.addUser(), '/sites')
  const button = page.getByRole('button', { name: 'Add site with code' })
  await expect(button).toBeVisible()
  // There is no box for a button that is not shown, hence the wait before it.
  const { x = 0, y = 0 } = (await button.boundingBox()) ?? {}
  // By its place: `dblclick` of a locator holds back what would hit something else.
  await page.mouse.dblclick(x + 9, y + 9)
  const dialog = page.getByRole('dialog', { name: 'Add site with code' })
  await dialog.getByLabel('Enter site code').fill('nowhere')
  await page.keyboard.press('Enter')
  // The alert is inside the dialog, so it also proves that the dialog is still open.
  await expect(dialog.getByRole('alert')).toBeVisible()
})

test('Notifications are closed one by one from the keyboard', async ({ page, gateway }) => {
  const notifications = ['lift', 'parcel', 'badge'].map(id => ({
    id,
    title: `About your ${id}`,
    message: 'Ask at reception.',
    notificationDate: '2024-03-08T12:00:00Z',
  }))
  await signIn(page, await gateway.addUser({ notifications }), '/notifications')
  const close = page.getByRole('main').getByRole('button', { name: 'Close' })
  // Focus is set once. After a notification has closed, the focus must land on the next 'Close' by
  // itself, or the following Enter closes nothing.
  await close.first().focus()
  for (const count of [2, 1, 0]) {
    await page.keyboard.press('Enter')
    await expect(close).toHaveCount(count)
  }
})

test('The back button closes a dialog, and only then leaves the page', async ({
  page,
  gateway,
}) => {
  await signIn(page, await gateway.addUser())
  await page.getByRole('link', { name: 'More', exact: true }).click()
  await page.getByRole('main').getByRole('link', { name: 'Events' }).click()
  await page.getByRole('button', { name: 'Filters' }).click()
  const dialog = page.getByRole('dialog')
  await expect(dialog).toBeVisible()
  // It waits for another page, which doesn't come.
  page.goBack().catch(() => {})
  await expect(dialog).toBeHidden()
  // Still the same page: the first step back was spent on the dialog.
  await expect(page).toHaveURL('/events')
  await page.goBack()
  await expect(page).toHaveURL(/services/)
})

test('On a low screen no bar covers what has the focus', async ({ page, gateway }) => {
  await page.setViewportSize({ width: 640, height: 400 })
  await signIn(page, await gateway.addUser(), '/sites')
  await expect(page.getByText('Mount Tarrin Camp')).toBeVisible()
  const last = page.getByRole('button', { name: 'Add site with code' })
  await page.getByRole('searchbox').focus()
  // Goes there by Tab, so that the browser scrolls as it does for a user.
  while (!(await last.evaluate(button => button === document.activeElement))) {
    await page.keyboard.press('Tab')
  }
  const isCovered = () =>
    last.evaluate(button => {
      // Looks 20 pixels from the left edge, at half height. An icon or text within the button
      // counts as the button.
      const { x, y, height } = button.getBoundingClientRect()
      return !button.contains(document.elementFromPoint(x + 20, y + height / 2))
    })
  await expect.poll(isCovered).toBe(false)
})
