/*
 * Two browser tests take a user without acknowledgements up to the privacy policy. One agrees,
 * then checks the address, the single recorded consent and the browser history; the other logs out
 * instead. Both add their user to the gateway before signing in, because what the app asks for
 * depends on that user's acknowledgements.
 */
import { signIn } from './support/signIn.ts'
import { expect, test } from './support/test.ts'

test('A link to a page leads there after login and privacy policy, and back leads out', async ({
  page,
  gateway,
}) => {
  const user = await gateway.addUser({ acknowledgements: [] })
  await signIn(page, user, '/faq?from=poster')
  await expect(page.getByText('We collect as little as we can')).toBeVisible()
  await page.getByRole('button', { name: 'Continue' }).click()
  await expect(page).toHaveURL('/faq?from=poster')

  const [consent, ...others] = await gateway.getCalls('POST /v3/legaldocuments/acknowledgements')
  expect(consent).toMatchObject({ status: 202, body: { documentId: 'privacy-policy' } })
  expect(others).toHaveLength(0)
  await page.goBack()
  // Login and policy may leave no entry in the history: one step back from the questions reaches
  // the blank page that the tab began with.
  expect(page.url()).toBe('about:blank')
})

test('Who does not agree leaves no chance for the next person to do so in their name', async ({
  page,
  gateway,
}) => {
  const user = await gateway.addUser({ acknowledgements: [] })
  await signIn(page, user)
  await expect(page.getByText('We collect as little as we can')).toBeVisible()
  await page.goto('/legal/privacy_policy/current')
  await expect(page.getByRole('button', { name: 'Acknowledge' })).toBeVisible()
  await expect(page.getByRole('banner').getByRole('link')).toHaveCount(0)
  await page.getByRole('button', { name: 'Log out' }).click()
  await expect(page.getByLabel('Email')).toBeVisible()
  // The reload shows that the sign-in is really gone, not just covered by the login form.
  await page.reload()
  await expect(page.getByLabel('Email')).toBeVisible()
})
