import { expect, test } from './support/test.ts'

test('A guest registers for a page that is closed to guests, and gets back to it', async ({
  page,
  gateway,
}) => {
  const { context } = await gateway.addUser()
  await gateway.setSettings({ APP_NAME: 'Orlan', USE_GUEST_ACCESS: 'true' })
  await page.goto('/')
  await page.getByRole('button', { name: 'Register' }).click()
  await page.getByRole('button', { name: 'Continue as guest' }).click()
  await expect(page.getByText('We collect as little as we can')).toBeVisible()
  await page.getByRole('button', { name: 'Continue' }).click()
  await expect(page).toHaveURL('/home')

  await page.goto('/stamps')
  await expect(page.getByText('Please login/sign up to earn points')).toBeVisible()
  await page.getByLabel('Email').fill(context.email)
  await page.getByLabel('First Name').fill('Gus')
  await page.getByLabel('Last Name').fill('Holm')
  await page.getByLabel('Password *', { exact: true }).fill('Sommer-27')
  await page.getByLabel('Confirm password').fill('Sommer-27')
  await page.getByRole('button', { name: 'Sign up' }).click()
  await expect(page.getByRole('alert')).toHaveText(
    'There is already an account with this e-mail address.',
  )

  await page.getByLabel('Email').fill('gus@site.example')
  await page.getByRole('button', { name: 'Sign up' }).click()
  await expect(page.getByText('You will soon receive a verification email')).toBeVisible()
  const closedPage = page.waitForURL('/stamps')
  await page.getByRole('button', { name: 'Continue' }).click()
  await closedPage
})
