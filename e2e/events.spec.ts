import { readFile } from 'node:fs/promises'
import { formatDay } from '@/helpers/dates/formatDay'
import { getDayAfter } from '@/helpers/dates/getDayAfter'
import { signIn } from './support/signIn.ts'
import { expect, test } from './support/test.ts'

const getList = 'GET /v3/event/list'
const getOne = 'GET /v4/event'

const [today = '', tomorrow = '', later = ''] = [0, 1, 8].map(days => formatDay(getDayAfter(days)))

const create = (id: string, name: string, eventDates: string[]) => ({
  id,
  name,
  eventDates,
  startDate: `${eventDates[0]}T21:00:00Z`,
  endDate: `${eventDates.at(-1)}T01:30:00Z`,
})

test('Who looks at one of tomorrow’s events comes back to its place among them', async ({
  page,
  gateway,
}) => {
  const events = Array.from({ length: 60 }, (_, index) =>
    create(`${index}`, `Course ${index}`, [index % 2 ? today : tomorrow]),
  )
  await gateway.script({ call: getList, body: { events }, times: 'always' })
  await signIn(page, await gateway.addUser(), '/events')
  await page.getByRole('button', { name: 'Tomorrow' }).click()
  const courses = page.getByRole('link', { name: /^Course/ })
  await expect(courses).toHaveCount(30)
  await page.getByRole('link', { name: 'Course 48' }).click()
  await expect(page).toHaveURL('/events/details/48')

  await page.goBack()
  await expect(page.getByRole('link', { name: 'Course 48' })).toBeInViewport()
  await expect(courses).toHaveCount(30)
  await expect(page.getByRole('button', { name: 'Tomorrow' })).toHaveAttribute(
    'aria-pressed',
    'true',
  )
})

test('Two events that get their stars at once keep both', async ({ page, gateway }) => {
  await signIn(page, await gateway.addUser(), '/events')
  await page.getByRole('button', { name: 'Tomorrow' }).click()
  const stars = page.getByRole('button', { name: 'Bookmarked' })
  const others = page.getByRole('button', { name: 'Bookmark', exact: true })
  await expect(others).toHaveCount(2)
  await gateway.script({ call: 'POST /v2/event/updatepreference', delay: 300, times: 2 })
  await others.first().click()
  await others.last().click()
  await expect(stars).toHaveCount(2)
  await page.reload()
  await page.getByRole('button', { name: 'Tomorrow' }).click()
  await expect(stars).toHaveCount(2)
})

for (const timezoneId of ['America/Los_Angeles', 'Pacific/Auckland']) {
  test.describe(`In ${timezoneId}`, () => {
    test.use({ timezoneId })

    test('an event that ends after midnight gets into the calendar whole', async ({
      page,
      gateway,
    }) => {
      const body = create('1', 'Party', [tomorrow, later])
      await gateway.script({ call: getOne, status: 200, body })
      await signIn(page, await gateway.addUser(), '/events/1/details')
      await page.getByRole('button', { name: 'Add to calendar' }).click()
      const name = getDayAfter(1).toLocaleDateString('en-US', { dateStyle: 'long' })
      const download = page.waitForEvent('download')
      await page.getByRole('dialog').getByRole('button', { name, exact: true }).click()
      const file = await download
      expect(file.suggestedFilename()).toBe('Party.ics')

      const text = await readFile(await file.path(), 'utf8')
      const toDate = (days: number) => formatDay(getDayAfter(days)).replaceAll('-', '')
      expect(text).toContain(`DTSTART:${toDate(1)}T210000Z`)
      expect(text).toContain(`DTEND:${toDate(2)}T013000Z`)
    })
  })
}

test('An event whose answer is slow leaves the page of another one alone', async ({
  page,
  gateway,
}) => {
  await signIn(page, await gateway.addUser(), '/events')
  await gateway.script({ call: getOne, delay: 1500 })
  await page.getByRole('link', { name: 'Yoga before lunch' }).first().click()
  await page.goBack()
  await page.getByRole('link', { name: 'Breakfast on the terrace' }).click()
  const title = page.getByRole('heading', { level: 2 })
  await expect(title).toHaveText('Breakfast on the terrace')
  await expect
    .poll(async () => (await gateway.getCalls(getOne)).filter(({ endedAt }) => endedAt))
    .toHaveLength(2)
  await expect(title).toHaveText('Breakfast on the terrace')
})

test('An event of another site, a closed one and one that is gone each say what they are', async ({
  page,
  gateway,
}) => {
  await signIn(page, await gateway.addUser(), '/events/back-school/details')
  await expect(page.getByRole('status')).toContainText('does not belong to your current site')
  await expect(page.getByRole('heading', { name: 'A strong back' })).toBeVisible()
  for (const [id, text] of [
    ['data-centre-tour', 'belongs to a private site'],
    ['long-ago', 'does not exist'],
  ] as const) {
    await page.goto(`/events/details/${id}`)
    await expect(page.getByText(text)).toBeVisible()
  }
})
