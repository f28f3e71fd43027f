/*
 * Checks the list of events and the page of a single one where timing or position could go wrong:
 * coming back to a long list, two stars at once, a slow answer, and events that can't be attended.
 * Some tests script the answers of the gateway, with many events or a delay; others use the events
 * it has by itself. A delay is scripted just before the clicks it is meant for, so that these
 * requests overlap.
 */
import { campus } from '@/modules/Core/mockResponse/sites'
import { createEvent } from '@/modules/Events/mockResponse/createEvent'
import { signIn } from './support/signIn.ts'
import { expect, test } from './support/test.ts'

const getList = 'GET /v3/event/list'
const getOne = 'GET /v4/event'

/**
 * Odd numbers take place today and even ones tomorrow, so 60 courses give 30 for tomorrow.
 */
const createCourse = (_: unknown, index: number) =>
  createEvent(
    {
      id: `${index}`,
      name: `Course ${index}`,
      description: '',
      location: '',
      days: [index % 2 ? 0 : 1],
      from: 9,
      to: 10,
      about: [],
    },
    campus,
  )

test('Who looks at one of tomorrow’s events comes back to its place among them', async ({
  page,
  gateway,
}) => {
  const events = Array.from({ length: 60 }, createCourse)
  await gateway.script({ call: getList, body: { events }, times: 'always' })
  await signIn(page, await gateway.addUser(), '/events')
  await page.getByRole('button', { name: 'Tomorrow' }).click()
  const courses = page.getByRole('link', { name: /^Course/ })
  await expect(courses).toHaveCount(30)
  // Number 48 is even, and the 25th of tomorrow's courses when counted by number, so coming back
  // to the top of the list would not do.
  const course = page.getByRole('link', { name: 'Course 48' })
  await course.click()
  await expect(page).toHaveURL('/events/details/48')

  await page.goBack()
  // Focus and scroll position are checked separately, since either could be restored without the
  // other.
  await expect(course).toBeFocused()
  await expect(course).toBeInViewport()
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
  // Without exact, "Bookmark" would match "Bookmarked" too, and the count would include events
  // that have their star.
  const others = page.getByRole('button', { name: 'Bookmark', exact: true })
  await expect(others).toHaveCount(2)
  // Both answers are held back, so the second click happens before the first is answered.
  await gateway.script({ call: 'POST /v2/event/updatepreference', delay: 300, times: 2 })
  await others.first().click()
  // The locator looks anew at each click: whether or not the first event still counts among the
  // others, the last one is the second event.
  await others.last().click()
  await expect(stars).toHaveCount(2)
  await page.reload()
  await page.getByRole('button', { name: 'Tomorrow' }).click()
  await expect(stars).toHaveCount(2)
})

test('An event whose answer is slow leaves the page of another one alone', async ({
  page,
  gateway,
}) => {
  await signIn(page, await gateway.addUser(), '/events')
  // Holds up the first event alone; the second one is answered without this delay and is on screen
  // first.
  await gateway.script({ call: getOne, delay: 1500 })
  await page.getByRole('link', { name: 'Yoga before lunch' }).first().click()
  await page.goBack()
  await page.getByRole('link', { name: 'Breakfast on the terrace' }).click()
  const title = page.getByRole('heading', { level: 2 })
  await expect(title).toHaveText('Breakfast on the terrace')
  // The title proves little until the slow answer has come in too, so both calls must have ended
  // before it is checked again.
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
  // An event of another site is still shown beneath the message about it.
  await expect(page.getByRole('heading', { name: 'A strong back' })).toBeVisible()
  for (const [id, text] of [
    ['data-centre-tour', 'belongs to a private site'],
    ['long-ago', 'does not exist'],
  ] as const) {
    await page.goto(`/events/details/${id}`)
    await expect(page.getByText(text)).toBeVisible()
  }
})
