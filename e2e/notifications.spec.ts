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

test('Closing two notifications on the home page closes these two, and shows the third', async ({
  page,
  gateway,
}) => {
  await signIn(page, await gateway.addUser({ notifications }))
  await gateway.script({ call: closing, delay: 300, times: 2 })
  for (const { title } of notifications.slice(0, 2)) {
    const notice = page.getByRole('status').filter({ hasText: title })
    await notice.getByRole('button', { name: 'Close' }).click()
  }
  await expect(page.getByText('Your badge runs out')).toBeVisible()
  await expect
    .poll(async () => (await gateway.getCalls(closing)).map(({ body }) => body))
    .toEqual([{ notificationId: 'lift' }, { notificationId: 'parcel' }])

  await page.reload()
  await expect(page.getByText('Your badge runs out')).toBeVisible()
})

test('Clearing closes one notification after the other', async ({ page, gateway }) => {
  await signIn(page, await gateway.addUser({ notifications }))
  await page.getByRole('link', { name: 'Notifications' }).click()
  await gateway.script({ call: closing, delay: 100, times: 3 })
  await page.getByRole('button', { name: 'Clear' }).click()
  await expect(page.getByText('There are no messages to display.')).toBeVisible()

  await expect
    .poll(async () => (await gateway.getCalls(closing)).map(({ status }) => status))
    .toEqual([202, 202, 202])
  const calls = await gateway.getCalls(closing)
  expect(calls.map(({ body }) => body)).toEqual(
    notifications.map(({ id }) => ({ notificationId: id })),
  )
  for (const [index, { startedAt }] of calls.slice(1).entries()) {
    expect(startedAt).toBeGreaterThanOrEqual(calls[index]?.endedAt ?? Number.POSITIVE_INFINITY)
  }
})
