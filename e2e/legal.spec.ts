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
  expect(page.url()).toBe('about:blank')
})
