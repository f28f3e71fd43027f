/*
 * Opens two pages with the network switched off, after one visit online.
 */
import { signIn } from './support/signIn.ts'
import { expect, test } from './support/test.ts'
import { untilKept } from './support/untilKept.ts'

// Without a service worker, nothing would answer `goto` while offline.
test.use({ serviceWorkers: 'allow' })

test('The pass for the bus and the stamps are there without a network, too', async ({
  page,
  context,
  gateway,
}) => {
  await signIn(page, await gateway.addUser(), '/stamps')
  await expect(page.getByText('7/9')).toBeVisible()
  // The network may go only when the pages are kept.
  await untilKept(page)
  await context.setOffline(true)
  // This page wasn't opened while online, so it has to be kept without a visit.
  await page.goto('/my_bus')
  await expect(page.getByRole('heading', { name: 'Hi Amélie Fournier' })).toBeVisible()
  await expect(page.getByRole('img', { name: 'ZaDav' })).toBeVisible()
  await page.goto('/stamps')
  await expect(page.getByText('7/9')).toBeVisible()
})
