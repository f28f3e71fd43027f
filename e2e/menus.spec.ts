/*
 * Opens the menus of two places in turn and checks that a failed one shows an error instead of the
 * dishes seen before. It then sets a filter for dinner and reloads, to see that the choice has
 * been kept.
 */
import { BrandName } from '@/helpers/brand/BrandName'
import { signIn } from './support/signIn.ts'
import { expect, test } from './support/test.ts'

test('A menu is never taken for that of another place, and the chosen meal holds for today', async ({
  page,
  gateway,
}) => {
  await gateway.setSettings({ APP_NAME: BrandName.RUDOZUZER })
  await signIn(page, await gateway.addUser({ siteId: 'mount-tarrin-camp' }), '/menus')
  const open = (name: string) => page.getByRole('link', { name }).click()
  const dish = (name: string) => page.getByRole('link', { name })
  await open('Mess hall')
  await expect(dish('Roasted tomato soup')).toBeVisible()
  await page.goto('/menus')
  await open('Mess hall')
  await expect(dish('Roasted tomato soup')).toBeVisible()
  // Back to the list of places, from which the kiosk is opened next.
  await page.goBack()

  // Fails once, for whichever place is asked for next. The soup of the mess hall must not fill the
  // gap.
  await gateway.script({ call: 'GET /v3/facilities/:facilityId/menu', status: 503 })
  await open('Kiosk')
  await expect(page.getByRole('button', { name: 'Retry' })).toBeVisible()
  await expect(dish('Roasted tomato soup')).toHaveCount(0)
  await page.getByRole('button', { name: 'Retry' }).click()
  await expect(dish('Miso ramen')).toBeVisible()

  await page.goto('/menus/tarrin-mess-hall/products')
  // The salads are seen before the filter is set; otherwise their absence after the reload would
  // prove nothing.
  await expect(page.getByRole('button', { name: 'Salads' })).toBeVisible()
  await page.getByRole('button', { name: /^Filters/ }).click()
  await page.getByRole('button', { name: 'Dinner' }).click()
  await page.getByRole('button', { name: 'Confirm' }).click()
  await page.reload()
  await expect(dish('Roasted tomato soup')).toBeVisible()
  await expect(page.getByRole('button', { name: 'Salads' })).toHaveCount(0)
})
