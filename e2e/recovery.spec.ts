/*
 * Follows a user from a protected page through the forgotten password, the link in the mail and
 * the new password, back to that page. The address asked for at the start, query included, has to
 * outlast all of it.
 */
import { submitLogin } from './support/submitLogin.ts'
import { expect, test } from './support/test.ts'

test('Who has forgotten the password gets a mail, and comes with a new one to the page asked for', async ({
  page,
  gateway,
}) => {
  const user = await gateway.addUser()
  const { email } = user.context
  await page.goto('/faq?from=poster')
  await page.getByLabel('Email').fill(email)
  await page.getByRole('button', { name: 'Continue' }).click()
  await page.getByRole('link', { name: 'Forgot Password?' }).click()
  await page.getByLabel('Email').fill(email)
  await page.getByRole('button', { name: 'Continue' }).click()
  await expect(page.getByText(`sent to your address ${email}`)).toBeVisible()

  const [mail] = await gateway.getMails()
  // Without a mail the text would be "undefined", which is no valid address, so the test stops
  // here.
  const link = new URL(`${mail?.link}`)
  // A slash in the code shows that it comes through the link's encoding whole.
  expect(link.searchParams.get('code')).toContain('/')
  await page.goto(link.href)
  await page.getByLabel('Password *', { exact: true }).fill('Sommer-27')
  await page.getByLabel('Confirm password').fill('Sommer-27')
  await page.getByRole('button', { name: 'Validate' }).click()
  await expect(page.getByText('Your password has been successfully changed')).toBeVisible()

  await page.getByRole('button', { name: 'Go to login page' }).click()
  await submitLogin(page, { ...user, password: 'Sommer-27' })
  await expect(page).toHaveURL('/faq?from=poster')
})
