/*
 * Checks that the suppliers shown belong to the current site, after a failed load and after a
 * change of the site.
 */
import { signIn } from './support/signIn.ts'
import { expect, test } from './support/test.ts'

const call = 'GET /v1/locations/suppliers'

test("A site's suppliers are on its map, and on no other one's", async ({ page, gateway }) => {
  const siteIds = ['rivage-campus', 'saltmarsh-hospital']
  // Set before signing in, because signing in already opens the suppliers and would use up the
  // real answer.
  await gateway.script({ call, status: 500 })
  await signIn(page, await gateway.addUser({ siteIds }), '/suppliers')
  await page.getByRole('button', { name: 'Reload' }).click()
  await page.getByRole('button', { name: 'Boulangerie Marchetti' }).click()
  await page.getByRole('link', { name: 'Boulangerie Marchetti' }).click()
  await expect(page.getByText('www.marchetti.example')).toBeVisible()

  await page.goto('/sites')
  await page.getByRole('button', { name: 'Saltmarsh Hospital' }).click()
  await expect(page).toHaveURL('/home')
  // Holds the answer back for a second, so that the loading text can be seen, and suppliers of the
  // former site would show up if they were still kept.
  await gateway.script({ call, delay: 1000 })
  await page.goto('/suppliers')
  await expect(page.getByText('Loading...')).toBeVisible()
  await expect(page.getByText('We did not find any supplier.')).toBeVisible()
  await expect(page.getByRole('button', { name: 'Boulangerie Marchetti' })).toBeHidden()
})
