/*
 * The tests give a user three notifications and close them, singly on the home page or together on
 * their own page. The gateway's record of closing calls then shows which were closed, in which
 * order and whether calls overlapped.
 */
import { signIn } from './support/signIn.ts'
import { expect, test } from './support/test.ts'

const closing = 'POST /v2/notification/close'

const create = (id: string, title: string) => ({
  id,
  title,
  message: 'Ask at reception.',
  notificationDate: '2024-03-08T12:00:00Z',
})
const notifications = [
  create('lift', 'The lift is out of order'),
  create('parcel', 'A parcel for you'),
  create('badge', 'Your badge runs out'),
]
/**
 * The part of a recorded call that proves a closing: the id that was sent and the status 202.
 */
const isClosed = ({ id }: { id: string }) => ({ body: { notificationId: id }, status: 202 })

test('Closing two notifications on the home page closes these two, and shows the third', async ({
  page,
  gateway,
}) => {
  await signIn(page, await gateway.addUser({ notifications }))
  // The delay keeps the first closing under way while the second is clicked, so the two can get in
  // each other's way if they ever do.
  await gateway.script({ call: closing, delay: 300, times: 2 })
  const notice = (title: string) => page.getByRole('status').filter({ hasText: title })
  await notice('The lift').getByRole('button', { name: 'Close' }).click()
  await notice('A parcel').getByRole('button', { name: 'Close' }).click()
  await expect(notice('Your badge')).toBeVisible()
  await expect
    .poll(() => gateway.getCalls(closing))
    .toMatchObject(notifications.slice(0, 2).map(isClosed))
})

test('Clearing closes one notification after the other', async ({ page, gateway }) => {
  await signIn(page, await gateway.addUser({ notifications }))
  await page.getByRole('link', { name: 'Notifications' }).click()
  await gateway.script({ call: closing, delay: 100, times: 3 })
  await page.getByRole('button', { name: 'Clear' }).click()
  await page.getByRole('alertdialog').getByRole('button', { name: 'Clear' }).click()
  await expect(page.getByText('There are no messages to display.')).toBeVisible()
  await expect.poll(() => gateway.getCalls(closing)).toMatchObject(notifications.map(isClosed))

  const calls = await gateway.getCalls(closing)
  // Puts start and end of the calls in one row. Calls at 10–110 and 115–215 give 10, 110, 115,
  // 215, which is sorted; a second start at 50 would break the order. So would a call without an
  // end, which counts as 0.
  const times = calls.flatMap(({ startedAt, endedAt = 0 }) => [startedAt, endedAt])
  expect(times).toEqual([...times].sort((a, b) => a - b))
})
