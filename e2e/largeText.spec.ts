import { signIn } from './support/signIn.ts'
import { expect, test } from './support/test.ts'

test('No page is wider than a phone, with letters twice as large and a long address', async ({
  page,
  gateway,
}) => {
  const address = `https://${'intranet'.repeat(9)}.example`
  const notice = { id: 'a', title: address, message: address }
  const user = await gateway.addUser({
    context: { email: `${'amelie'.repeat(9)}@rivage.example` },
    notifications: [{ ...notice, notificationDate: '2024-03-08T12:00:00Z' }],
  })
  const session = await page.context().newCDPSession(page)
  await session.send('Page.setFontSizes', { fontSizes: { standard: 32, fixed: 26 } })
  await signIn(page, user)
  await expect(page.getByRole('link', { name: 'Home' })).toBeVisible()

  for (const path of ['/home', '/services', '/notifications', '/sites', '/account']) {
    await page.goto(path)
    await expect(page.getByRole('main').getByRole('listitem').first()).toBeVisible()
    const width = await page.evaluate(() => document.documentElement.scrollWidth)
    expect(width, path).toBe(375)
  }
})
