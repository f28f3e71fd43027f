/*
 * Follows a change of language through the page, the back end, a logout and a second window. The
 * language chosen has label keys for texts, so 'My Information' turns into 'Ref: My Information'
 * and no translation can be mistaken for it.
 */
import { signIn } from './support/signIn.ts'
import { expect, test } from './support/test.ts'

test('A new language is spoken at once, told to the back end, and still there after a logout', async ({
  page,
  gateway,
}) => {
  // It brings a language that has texts of its own, whatever has been translated.
  await gateway.setSettings({ PORTAL_ENV_CODE: 'test' })
  await signIn(page, await gateway.addUser(), '/account')
  await page.getByRole('link', { name: 'Language' }).click()
  await page.getByLabel('My language').selectOption('Label keys')
  await page.getByRole('button', { name: 'Apply' }).click()
  await expect(page.getByRole('heading', { name: 'Ref: My Information' })).toBeVisible()
  // The call may come after the page has changed, hence the poll. The list has one element, so a
  // second call would fail the test.
  await expect
    .poll(() => gateway.getCalls('POST /v2/user/context'))
    .toMatchObject([
      { body: { preferredLanguageCode: 'keys' }, headers: { 'accept-language': 'keys' } },
    ])

  await page.getByRole('button', { name: 'Logout' }).click()
  await expect(page.getByRole('heading', { name: 'Ref: Hello' })).toBeVisible()
  // After the reload the language can no longer come from the memory of the page.
  await page.reload()
  await expect(page.getByRole('heading', { name: 'Ref: Hello' })).toBeVisible()
})

test('All windows speak the language that was chosen last, also after a logout in another one', async ({
  page,
  context,
  gateway,
}) => {
  await gateway.setSettings({ PORTAL_ENV_CODE: 'test' })
  const user = await gateway.addUser()
  await signIn(page, user, '/account')
  const other = await context.newPage()
  await other.goto('/account')
  // The other window must have loaded in the old language, or it would not show that the change
  // reaches an open page.
  await expect(other.getByRole('heading', { name: 'My Information' })).toBeVisible()
  await page.getByRole('link', { name: 'Language' }).click()
  await page.getByLabel('My language').selectOption('Label keys')
  await page.getByRole('button', { name: 'Apply' }).click()
  await expect(other.getByRole('heading', { name: 'Ref: My Information' })).toBeVisible()

  await other.getByRole('button', { name: 'Logout' }).click()
  await expect(other.getByRole('heading', { name: 'Ref: Hello' })).toBeVisible()
  // This window was not touched: it follows the logout, and keeps the language.
  await expect(page.getByRole('heading', { name: 'Ref: Hello' })).toBeVisible()
})
