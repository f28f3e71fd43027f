/*
 * Compares the services on the home page with those of the mock response for the same site, first
 * in the short list and then in the full one, and has axe look for accessibility faults in
 * between.
 */
import AxeBuilder from '@axe-core/playwright'
import { getServices } from '@/modules/Core/mockResponse/services'
import { signIn } from './support/signIn.ts'
import { expect, test } from './support/test.ts'

test.use({ serviceWorkers: 'allow' })

/** The account has a place of its own. */
const offered = getServices('rivage-campus').filter(
  ({ name, navigation }) => navigation && name !== 'MyAccount',
)

test('The home page shows what the site offers, and leads to all of it', async ({
  page,
  gateway,
}) => {
  await signIn(page, await gateway.addUser())
  const services = page.getByRole('main').getByRole('list').first().getByRole('listitem')
  // Counts the visible entries, as hidden ones are in the list too.
  await expect(services.filter({ visible: true })).toHaveCount(9)
  const { violations } = await new AxeBuilder({ page }).analyze()
  expect(violations).toEqual([])

  await page.getByRole('link', { name: 'See all' }).first().click()
  await expect(services).toHaveCount(offered.length)
  await page.getByRole('link', { name: 'FAQ' }).click()
  await expect(page).toHaveURL('/faq')
  await page.goBack()
  // The full list has to survive both the way back and a fresh load.
  await page.reload()
  await expect(services).toHaveCount(offered.length)
})
