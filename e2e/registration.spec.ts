/*
 * Tries to register with an address that is taken, then with a new one, and signs in with the
 * password just chosen. The new address is carried from the registration to the login, where it
 * need not be typed again.
 */
import { expect, test } from './support/test.ts'

test('Who has an account is told so; others register, and sign in with what they chose', async ({
  page,
  gateway,
}) => {
  const user = await gateway.addUser()
  await page.goto('/')
  await page.getByRole('button', { name: 'Register' }).click()
  await page.getByLabel('Email').fill(user.context.email)
  await page.getByRole('button', { name: 'Continue' }).click()
  await expect(
    page.getByText(
      'There is already an account with this email you entered. Please login instead.',
    ),
  ).toBeVisible()

  // The plus sign is there on purpose: it is easily lost where an address travels in a query.
  const email = 'ada+new@site.example'
  await page.getByLabel('Email').fill(email)
  await page.getByRole('button', { name: 'Continue' }).click()
  await page.getByLabel('First Name').fill('Ada')
  await page.getByLabel('Last Name').fill('Byron')
  // Labels match by part of their text and in either case, so without the exact match the field
  // that confirms the password could be found too.
  await page.getByLabel('Password *', { exact: true }).fill('Sommer-27')
  await page.getByLabel('Confirm Password').fill('Sommer-27')
  await page.getByRole('button', { name: 'Sign up' }).click()
  await expect(page.getByText('Thank you for registering')).toBeVisible()
  await expect(page.getByLabel('Email')).toHaveValue(email)

  await page.getByRole('button', { name: 'Continue' }).click()
  await page.getByLabel('Password').fill('Sommer-27')
  await page.getByRole('button', { name: 'Login' }).click()
  await expect(page.getByText('We collect as little as we can')).toBeVisible()
})
