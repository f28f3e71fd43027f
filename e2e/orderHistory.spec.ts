/*
 * Places five orders at times relative to now and checks that the history splits and sorts them by
 * the clock of the browser's time zone, once for a zone behind UTC and once for one ahead of it.
 * It then opens one order, goes back and lets the details of another fail first, so that leftovers
 * of the first would show.
 */
import { createPlacedOrders } from '@/modules/Order/mockResponse/orders'
import { signIn } from './support/signIn.ts'
import { expect, test } from './support/test.ts'

const [order] = createPlacedOrders()

/** The time on the clocks of a site, with the "Z" that the back end may write behind it. */
const getSiteTime = (hoursFromNow: number, timeZone: string) => {
  const date = new Date(Date.now() + hoursFromNow * 3_600_000)
  // The Swedish format is "2030-05-01 23:00:00", so only the space has to become a "T". At 12:00
  // UTC, two hours from now in Tokyo gives 23:00 with a "Z", although it is local time and not
  // UTC.
  return `${date.toLocaleString('sv', { timeZone }).replace(' ', 'T')}Z`
}

for (const timezoneId of ['America/Los_Angeles', 'Asia/Tokyo']) {
  test.describe(() => {
    test.use({ timezoneId })

    test(`Orders are past or to come by the clock of ${timezoneId}, and each has its own details`, async ({
      page,
      gateway,
    }) => {
      const place = (orderId: number, pickupDate: string) => ({
        ...order,
        orderId,
        orderNumber: `${orderId}`,
        pickupDate,
        siteId: 'rivage-campus',
        trackingId: '',
      })
      // Two hours is less than either zone's distance from UTC. Read as real UTC, order 3 would be
      // past in Los Angeles and order 4 still to come in Tokyo.
      const orders = [
        place(1, getSiteTime(24, timezoneId)),
        place(2, getSiteTime(-24, timezoneId)),
        place(3, getSiteTime(2, timezoneId)),
        place(4, getSiteTime(-2, timezoneId)),
        place(5, ''),
      ]
      await signIn(page, await gateway.addUser({ orders }), '/order/history')
      const tiles = page.getByRole('link', { name: /^#/ })
      await expect(tiles).toHaveText(['#3 - Le Ponton', '#1 - Le Ponton'])
      await page.getByRole('button', { name: 'Past orders' }).click()
      await expect(tiles).toHaveText(['#4 - Le Ponton', '#2 - Le Ponton', '#5 - Le Ponton'])

      await tiles.first().click()
      const heading = page.getByRole('heading', { name: '#4 - Le Ponton' })
      await expect(heading).toBeVisible()
      await page.goBack()
      await gateway.script({ call: 'GET /v1/order/:orderId', status: 503 })
      // The list is back at the orders to come, so the first tile is now #3 and no longer #4.
      await tiles.first().click()
      const retry = page.getByRole('button', { name: 'Retry' })
      await expect(retry).toBeVisible()
      await expect(heading).toHaveCount(0)
      await retry.click()
      await expect(page.getByRole('heading', { name: '#3 - Le Ponton' })).toBeVisible()
    })
  })
}
