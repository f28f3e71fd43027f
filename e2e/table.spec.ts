/*
 * Opens the menu of an outlet with a table number in the address, as the code on a table does, and
 * follows what becomes of that number. It has to reach the check-in of an order already placed,
 * the cart and the draft sent to the gateway. It also has to outlast the choice of a site.
 * Failures of the check-in are scripted just before the press that meets them, since each script
 * serves one call.
 */
import { createPlacedOrders } from '@/modules/Order/mockResponse/orders'
import { signIn } from './support/signIn.ts'
import { expect, test } from './support/test.ts'

const [placed] = createPlacedOrders()

test('The code of a table brings there what somebody has ordered, and leads on to the dishes', async ({
  page,
  gateway,
}) => {
  const button = (name: string) => page.getByRole('button', { name })
  // The mock order is fitted to the site of the test. Its `orderNumber` stays, and the expected
  // heading is built from it.
  const order = { ...placed, siteId: 'rivage-campus', trackingId: '', deliveryOptionId: 1 }
  const user = await gateway.addUser({ orders: [order] })
  await signIn(page, user, '/order')
  // The outlet is visited without a table first, so the number has to be taken up by an app that
  // already knows this menu.
  await page.getByRole('link', { name: 'Le Ponton' }).click()
  await expect(page.getByRole('link', { name: 'Greek salad' })).toBeVisible()
  await page.goto('/order/menus/outlet/7?table=12')
  await expect(page.getByText('Table number: 12')).toBeVisible()
  // Only the status 204 means that somebody comes.
  await gateway.script({ call: 'POST /v1/order/check-in', status: 200 })
  await button('Check in').click()
  await expect(page.getByText('Something went wrong')).toBeVisible()
  // The scripted 200 is used up, so this press gets the gateway's usual answer.
  await button('Check in').click()
  const title = `Ref #${order.orderNumber} • Table number: 12`
  await expect(page.getByRole('heading', { name: title })).toBeVisible()
  // Once checked in, the order can't be checked in again.
  await expect(button('Check in')).toHaveCount(0)

  await button('See the menu').click()
  await button('Add Roasted tomato soup').click()
  await expect(page.getByText('Table number: 12')).toBeVisible()
  await button('View in cart').click()
  await expect(page.getByLabel('Table number').locator('option:checked')).toHaveText('12')
  // The draft is sent some time after the cart changes, and more than once perhaps, so the latest
  // one is polled until it carries the table.
  await expect
    .poll(async () => (await gateway.getCalls('POST /v1/order/draft')).at(-1)?.body)
    .toMatchObject({ table: '12', deliveryOptionType: 'DineIn' })
})

test('Who has no site when they scan a table is there as soon as they have chosen one', async ({
  page,
  gateway,
}) => {
  const siteIds = ['rivage-campus', 'saltmarsh-hospital']
  // With two sites to choose from and none set, the app has to ask.
  const user = await gateway.addUser({ context: { site: null, theme: null }, siteIds })
  await signIn(page, user, '/order/menus/outlet/7?table=12')
  // Leaving and coming back before the choice shows that the number isn't lost on the way.
  await page.getByRole('link', { name: 'Account' }).click()
  await page.goBack()
  await page.getByRole('button', { name: 'Rivage Campus' }).click()
  await expect(page.getByText('Table number: 12')).toBeVisible()
})

test('Whose check-in gets no answer learns whether their order is brought to the table', async ({
  page,
  gateway,
}) => {
  const order = { ...placed, siteId: 'rivage-campus', trackingId: '', deliveryOptionId: 1 }
  const user = await gateway.addUser({ orders: [order] })
  await signIn(page, user, '/order/menus/outlet/7?table=12')
  const checkIn = page.getByRole('button', { name: 'Check in' })
  await gateway.script({ call: 'POST /v1/order/check-in', cut: true })
  await checkIn.click()
  await expect(page.getByText('Something went wrong')).toBeVisible()
  // Neither call is answered, but they end differently: after `cut` the page reports a failure,
  // after `lost` it finds out that the order is on its way to the table.
  await gateway.script({ call: 'POST /v1/order/check-in', lost: true })
  await checkIn.click()
  const title = `Ref #${order.orderNumber} • Table number: 12`
  await expect(page.getByRole('heading', { name: title })).toBeVisible()
})
