/*
 * Signs a user in through their organisation's own page, then opens the address of the return in a
 * fresh browser context. That address may fill in the email, but must not fetch a token.
 */
import { goToProvider } from './support/goToProvider.ts'
import { expect, test } from './support/test.ts'

test('An organisation lets its people in, and the address of their return names them at most', async ({
  page,
  gateway,
  browser,
}) => {
  const email = 'user+x@nelts.example'
  const password = await goToProvider(page, gateway, email)
  await page.getByLabel('Password').fill(password)
  await page.getByRole('button', { name: 'Sign in' }).click()
  await expect(page).toHaveURL('/home')
  await expect(page.getByText('Rivage Campus').first()).toBeVisible()
  expect(await gateway.getCalls('POST /v2/identity/token')).toHaveLength(1)

  const stranger = await browser.newPage()
  // The plus is written as %2B, since a bare plus in a query is read as a space.
  await stranger.goto('/access/idp?username=user%2Bx%40nelts.example&geocode=EU')
  await expect(stranger.getByLabel('Email')).toHaveValue(email)
  // The count is still the one from the first user's sign-in.
  expect(await gateway.getCalls('POST /v2/identity/token')).toHaveLength(1)
  await stranger.close()
})
