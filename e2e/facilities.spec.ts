/*
 * Covers the list of facilities and what depends on it: opening hours, reviews, menus, orders and
 * the cart. A scripted failure stands for a list that can't be had, once or for a whole test, and
 * the pages have to offer a retry or do without. The last test cuts the network itself, after the
 * app has stored what it needs. Scripts for the list come before signIn, because the app asks for
 * it as it starts.
 */
import { formatDay } from '@/helpers/dates/formatDay'
import { createMenus } from '@/modules/Order/mockResponse/createMenus'
import { createPlacedOrders } from '@/modules/Order/mockResponse/orders'
import { press } from './support/press.ts'
import { signIn } from './support/signIn.ts'
import { expect, test } from './support/test.ts'

// The last test reloads the app without a network, which takes a service worker.
test.use({ serviceWorkers: 'allow' })

const getAll = 'GET /v2/facility/list'
const submit = 'POST /v1/locations/feedback/submit'

test('A hungry user finds a restaurant, reads its hours and reviews it, at the second try', async ({
  page,
  gateway,
}) => {
  const user = await gateway.addUser()
  await signIn(page, user, '/facilities')
  // The search has to find letters inside a name and ignore their case: "po" is in "Le Ponton".
  // The list of one heading also proves that nothing else is left.
  await page.getByRole('searchbox').fill('po')
  await expect(page.getByRole('heading', { level: 2 })).toHaveText(['Le Ponton'])
  await page.getByRole('link', { name: 'Le Ponton' }).click()
  await expect(page.getByText('11:30-14:30')).toBeVisible()

  await page.getByRole('button', { name: 'Review' }).click()
  await expect(page.getByRole('heading', { name: 'Le Ponton' })).toBeVisible()
  await page.getByRole('radio', { name: '4' }).check()
  await page.getByRole('textbox', { name: 'What should we know?' }).fill('More soup, please.')
  await page.getByRole('checkbox', { name: 'Send anonymously' }).uncheck()
  const email = page.getByRole('textbox', { name: 'Your email address' })
  await expect(email).toHaveValue(`${user.context.email}`)
  await email.fill('amelie@rivage.fr')
  // The reload shows that the draft is kept, and that the address of the account doesn't replace
  // the one typed in.
  await page.reload()
  await expect(email).toHaveValue('amelie@rivage.fr')
  // Fails a single request, so the same form gets through at the second try.
  await gateway.script({ call: submit, status: 500 })
  await page.getByRole('button', { name: 'Submit' }).click()
  await expect(page).toHaveURL('/error')

  await page.goBack()
  await expect(page.getByRole('radio', { name: '4' })).toBeChecked()
  await expect(page.getByText('More soup, please.')).toBeVisible()
  await expect(email).toHaveValue('amelie@rivage.fr')
  await page.getByRole('button', { name: 'Submit' }).click()
  await page.getByRole('button', { name: 'Go to Facility Details' }).click()
  await expect(page).toHaveURL('/facilities/le-ponton/details')
  // One failed and one successful call: the app has not sent the review again by itself.
  expect(await gateway.getCalls(submit)).toHaveLength(2)
})

for (const [path, title] of [
  ['/facilities', 'Facilities'],
  ['/review', 'Review'],
  ['/order', 'Menus'],
] as const) {
  test(`When the facilities could not be had, ${path} says so and tries again`, async ({
    page,
    gateway,
  }) => {
    // One failure is scripted, so the first click on "Retry" has to succeed.
    await gateway.script({ call: getAll, status: 503 })
    await signIn(page, await gateway.addUser(), path)
    await expect(page.getByRole('heading', { name: title })).toBeVisible()
    await page.getByRole('button', { name: 'Retry' }).click()
    await expect(page.getByRole('link', { name: 'Le Ponton' })).toBeVisible()
  })
}

test('Without the facilities, people see what they have ordered and what is in their cart', async ({
  page,
  gateway,
}) => {
  // The list fails for the whole test, so the names and menus below must come from elsewhere.
  await gateway.script({ call: getAll, status: 503, times: 'always' })
  const orders = createPlacedOrders()
    .slice(0, 1)
    .map(order => ({ ...order, siteId: 'rivage-campus', trackingId: '' }))
  await signIn(page, await gateway.addUser({ orders }), '/order/history')
  await page.getByRole('link', { name: /^#/ }).click()
  await expect(page.getByText('Counter by the river')).toBeVisible()

  const today = formatDay(new Date())
  const [menu] = createMenus('rivage-campus', today)
  const dish = menu?.dayParts[0]?.sections[0]?.items[0]
  // The usual way to a dish leads through the list of restaurants, which is missing here, so the
  // address is put together from the mock menus. If they had no dish, it would contain "undefined"
  // and the next step would fail.
  await page.goto(`/order/product/le-ponton/${menu?.id}/${today}/${dish?.menuItemId}/no-cart`)
  await press(page, /^Add to cart/)
  await page.goto('/order/cart')
  await expect(page.getByText('Cart • 1 item')).toBeVisible()
})

test('Two taps lead from the home page to hours and phone number, also without a network', async ({
  page,
  context,
  gateway,
}) => {
  await signIn(page, await gateway.addUser())
  // The list has to be fetched and the worker active before the network goes; offline, neither
  // could be made up for.
  await expect.poll(() => gateway.getCalls(getAll)).toHaveLength(1)
  // The promise is mapped to nothing, as the test needs the moment and not the registration.
  await page.evaluate(() => navigator.serviceWorker.ready.then(() => {}))
  await context.setOffline(true)
  await page.reload()
  // Limited to the main part of the page, so that a link of the same name in the navigation
  // doesn't count.
  await page.getByRole('main').getByRole('link', { name: 'Facilities' }).click()
  await page.getByRole('link', { name: 'Reception' }).click()
  await expect(page.getByText('07:00-20:00')).toBeVisible()
  await expect(page.getByRole('link', { name: '+33 4 65 71 20 00' })).toBeVisible()
})
