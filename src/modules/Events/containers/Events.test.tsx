/*
 * Runs the whole module in a browser against a faked back end, from the list to details, stars,
 * sharing of calendar files and errors. A test first sets the answers with fakeBackEnd, then opens
 * the module at a path and looks at what the page shows. Answers can be held back to fix the order
 * in which clicks and responses happen. Days are counted from the present, except in the calendar
 * test.
 */
import { ToastContainer } from 'react-toastify'
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { openModule } from '@/components/gallery/openModule'
import { formatDay } from '@/helpers/dates/formatDay'
import { getDayAfter } from '@/helpers/dates/getDayAfter'
import { device } from '@/helpers/device/device'
import { fakeBackEnd, holdAnswer, json, type SentCall, status } from '@/helpers/fetch/fakeBackEnd'
import { appHistory } from '@/helpers/navigation/appHistory'
import { settings } from '@/helpers/settings/settings'
import Events from './Events'

const getList = 'GET /v3/event/list'
const getOne = 'GET /v4/event'
const toggle = 'POST /v2/event/updatepreference'

/**
 * Relative to the day of the run, so that past and coming days stay so. The last one is nine days
 * ahead, well apart from tomorrow.
 */
const [yesterday = '', today = '', tomorrow = '', later = ''] = [-1, 0, 1, 9].map(days =>
  formatDay(getDayAfter(days)),
)

/** On the clocks here, as the back end writes it. */
const toMoment = (day: string | undefined, time: string) => new Date(`${day}T${time}`).toISOString()

/**
 * Events in the form of the back end. The dates are cut from UTC moments, so they can differ from
 * the local day: at five hours behind UTC, 21:00 on the 27th is 02:00 on the 28th, and the 28th is
 * what gets written. Fields in more come last and override the others.
 */
const create = (id: string, name: string, days: string[], more = {}) => ({
  id,
  name,
  eventDates: days.map(day => toMoment(day, '21:00').slice(0, 10)),
  startDate: toMoment(days[0], '21:00'),
  endDate: toMoment(days.at(-1), '23:30'),
  preferences: [],
  ...more,
})
/**
 * Has no title of its own, yet the tests expect Yoga as its heading in the list.
 */
const yoga = create('1', 'Yoga', [yesterday, today, tomorrow], { location: 'Gym' })
/**
 * Name and title differ on purpose of telling them apart: the list shows Campus concert, the
 * details page Concert.
 */
const concert = create('2', 'Concert', [later], { title: 'Campus concert' })
/**
 * The later event comes first, so the order seen on the page can't just be the order of the
 * answer.
 */
const events = [concert, yoga]

// The tests count on stars and on the v4 path, which are the default values in eventsConfig and
// not those of rudozuzer.
beforeEach(() => {
  settings.APP_NAME = 'Pirex'
})

/**
 * Section titles and event names in page order, so one array shows which event stands under which
 * day. The H1 is left out.
 */
const getHeadings = () =>
  page
    .getByRole('heading')
    .elements()
    .filter(({ tagName }) => tagName !== 'H1')
    .map(({ textContent }) => textContent)
const button = (name: string | RegExp) => page.getByRole('button', { name })
/**
 * Noon makes the string a local time. A bare date would be read as midnight UTC and give the day
 * before west of Greenwich.
 */
const title = (day: string) =>
  new Date(`${day}T12:00:00`).toLocaleDateString('en-US', {
    weekday: 'short',
    year: 'numeric',
    month: '2-digit',
    day: '2-digit',
  })

// Yoga takes place on three days and so appears three times, with yesterday's section after all
// the coming ones.
test('each day to come has its events, then those that are over; the chosen day stays chosen', async () => {
  fakeBackEnd({ [getList]: json({ events }), [getOne]: json(concert) })
  await openModule(Events, '/events')
  await expect
    .poll(getHeadings)
    .toEqual([
      ...[title(today), 'Yoga', title(tomorrow), 'Yoga'],
      ...[title(later), 'Campus concert', title(yesterday), 'Yoga'],
    ])
  await button('Tomorrow').click()
  // Yoga's other two days are gone as well, though it is the same event.
  await expect.poll(getHeadings).toEqual([title(tomorrow), 'Yoga'])
  await page.getByRole('link', { name: 'Yoga' }).click()
  expect(appHistory.location.pathname).toBe('/events/details/1')
  // A fresh visit to the list, not a step back, so the choice must have been remembered.
  appHistory.push('/events')
  await expect.poll(getHeadings).toEqual([title(tomorrow), 'Yoga'])
})

test('large letters take more lines, and hide no time', async () => {
  document.documentElement.style.fontSize = '200%'
  // Registered before anything can fail, so the large letters don't reach the next test.
  onTestFinished(() => {
    document.documentElement.style.fontSize = ''
  })
  fakeBackEnd({ [getList]: json({ events: [{ ...yoga, location: 'Gym below building A' }] }) })
  await openModule(Events, '/events')
  const time = page.getByText('to: 11:30 PM').first()
  await expect.element(time).toBeVisible()
  // Text that is cut off would make scrollHeight larger than clientHeight.
  const { scrollHeight, clientHeight } = time.element().closest('p') ?? {}
  expect(scrollHeight).toBe(clientHeight)
})

test('a dot stands between place and time, and nowhere where these are below one another', async () => {
  onTestFinished(() => page.viewport(375, 667))
  fakeBackEnd({ [getList]: json({ events: [{ ...yoga, location: 'Gym below building A' }] }) })
  await openModule(Events, '/events')
  // The left edge of a text. Comparing edges tells the two layouts apart, as the dot is in the
  // document in both.
  const getStart = (text: string) =>
    page.getByText(text).first().element().getBoundingClientRect().left
  await expect.element(page.getByText('Gym').first()).toBeVisible()
  // On the narrow screen the times are below the place, and the dot lies to the left of where the
  // place begins.
  expect(getStart('•')).toBeLessThan(getStart('Gym'))
  await page.viewport(1440, 900)
  // On the wide one they share a line, with the dot after the place. It is polled because layout
  // follows the resize with a delay.
  await expect.poll(() => getStart('•')).toBeGreaterThan(getStart('Gym'))
})

test('who has chosen today sees the new day after midnight', async () => {
  fakeBackEnd({ [getList]: json({ events: [yoga, create('3', 'Choir', [tomorrow])] }) })
  await openModule(Events, '/events')
  await button('Today').click()
  await expect.poll(getHeadings).toEqual([title(today), 'Yoga'])
  // Only Date is faked; the timers stay real, or polling would stand still.
  vi.useFakeTimers({ now: getDayAfter(1), toFake: ['Date'] })
  // Stands for coming back to the page, which is when the new day has to be noticed.
  document.dispatchEvent(new Event('visibilitychange'))
  // The remembered day is now past and gives way to the new one, on which Choir takes place too.
  await expect.poll(getHeadings).toEqual([title(tomorrow), 'Yoga', 'Choir'])
  await expect.element(button('Today')).toHaveAttribute('aria-pressed', 'true')
})

test('a star is there when the back end has it, and only on its own event', async () => {
  // The answer waits until send is called, which leaves time to look at the page before it.
  const held = holdAnswer()
  const calls = fakeBackEnd({ [getList]: json({ events }), [toggle]: held.answer })
  await openModule(Events, '/events')
  const stars = button(/^Bookmarked/)
  // Matched from start to end, because Bookmarked begins the same. The first such button belongs
  // to Yoga, whose section of today leads the list.
  await button(/^Bookmark$/)
    .first()
    .click()
  await vi.waitFor(() => expect(calls.at(-1)?.name).toBe(toggle))
  // The request is out but unanswered, so no star may show yet.
  expect(stars.elements()).toHaveLength(0)
  expect(calls.at(-1)?.body).toMatchObject({
    EventPreferences: [{ eventId: '1', isUserInterested: true }],
    siteId: 'Haldenvoss Campus',
  })
  held.send(new Response(null, { status: 202 }))
  // Three stars for one click: Yoga is listed on three days, and Concert gets none.
  await expect.poll(() => stars.elements()).toHaveLength(3)
})

test('the star of an open event is for the site of the event', async () => {
  const calls = fakeBackEnd({
    // The second site has no events, so the open one can't come from its list.
    [getList]: ({ query }) => Response.json({ events: query.siteId === 'Camp' ? [] : events }),
    [getOne]: json(concert),
    [toggle]: status(202),
  })
  const { enterSite } = await openModule(Events, '/events')
  await page.getByRole('link', { name: 'Concert' }).click()
  await expect.element(button('Add to calendar')).toBeVisible()
  // The site changes while the event stays open. The star given next must still carry the site
  // that the event came from.
  enterSite('Camp')
  await button('Bookmark').click()
  await expect.element(button('Bookmark')).toHaveAttribute('aria-pressed', 'true')
  expect(calls.at(-1)?.body).toMatchObject({ siteId: 'Haldenvoss Campus' })
})

// Toasts need a mounted container to appear in, so one is rendered beside the module.
test('who gets no answer about a star is told to try again, not that it has failed', async () => {
  fakeBackEnd({ [getList]: json({ events }), [toggle]: status(500) })
  await openModule(
    () => (
      <>
        <ToastContainer />
        <Events />
      </>
    ),
    '/events',
  )
  await button(/^Bookmark$/)
    .first()
    .click()
  await expect.element(page.getByText('We got no answer')).toBeVisible()
})

test('an answer that was on its way when a star was given doesn’t take it away', async () => {
  const held = holdAnswer()
  fakeBackEnd({ [getList]: json({ events }), [toggle]: status(202), [getOne]: held.answer })
  await openModule(Events, '/events')
  await page.getByRole('link', { name: 'Campus concert' }).click()
  // The details are still held back, so the page works with the event known from the list.
  await button('Bookmark').click()
  await expect.element(button('Bookmark')).toHaveAttribute('aria-pressed', 'true')
  // This answer says nothing about a star. The new place proves that it has arrived, and the star
  // must survive it.
  held.send(Response.json({ ...concert, location: 'Hall' }))
  await expect.element(page.getByText('Hall')).toBeVisible()
  await expect.element(button('Bookmark')).toHaveAttribute('aria-pressed', 'true')
})

// The address has capitals and the answer small letters; the two must still count as the same
// event.
test('an event opens by its id, whatever letters the address has', async () => {
  fakeBackEnd({ [getOne]: json({ ...concert, id: 'aa-bb' }) })
  await openModule(Events, '/events/details/AA-BB')
  await expect.element(page.getByRole('heading', { name: 'Concert' })).toBeVisible()
})

test('a late answer never fills the page of another event', async () => {
  // Keeps the resolver of each request by event id, so that the test can answer them in any order.
  const answers = new Map<string | undefined, (answer: Response) => void>()
  fakeBackEnd({
    [getOne]: ({ query }: SentCall) =>
      new Promise(resolve => {
        answers.set(query.id, resolve)
      }),
  })
  await openModule(Events, '/events/details/1')
  await expect.poll(() => answers.has('1')).toBe(true)
  appHistory.push('/events/details/2')
  await expect.poll(() => answers.has('2')).toBe(true)
  // The second event is answered first, and the answer for the first arrives when its page has
  // been left.
  answers.get('2')?.(Response.json(concert))
  await expect.element(page.getByRole('heading', { name: 'Concert' })).toBeVisible()
  answers.get('1')?.(Response.json(yoga))
  // The page is right already, so polling would pass at once. The pause gives a wrong update time
  // to show.
  await new Promise(resolve => setTimeout(resolve, 50))
  await expect.element(page.getByRole('heading', { name: 'Concert' })).toBeVisible()
})

/**
 * Returns a function, so that every call gets a new Response: a body can be read only once.
 */
const refuse = (code: number, body: object) => () => Response.json(body, { status: code })

test.for([
  ['that is gone', refuse(400, {}), 'does not exist'],
  ['of a private site', refuse(403, { error: { code: 'SITE_HIDDEN' } }), 'a private site'],
  ['of another contract', refuse(403, { error: { code: 'CONTRACT_DIFFERENT' } }), 'authorized for'],
  ['that is refused without a reason', refuse(403, {}), 'Something went wrong'],
  ['that can’t be read', status(500), 'Something went wrong'],
  ['of another site', json({ ...yoga, sites: [{ id: 'Camp' }] }), 'This Event does not belong'],
] as const)('an event %s says so', async ([, answer, text]) => {
  // Keeps the expected errors out of the test output.
  vi.spyOn(console, 'error').mockReturnValue()
  fakeBackEnd({ [getOne]: answer })
  // Opened by the shared form of the address; the last line checks that it turns into the path of
  // the details page, even when the event is refused.
  await openModule(Events, '/events/1/details')
  await expect.element(page.getByText(text)).toBeVisible()
  expect(appHistory.location.pathname).toBe('/events/details/1')
})

// In the first case the end is given as 01:30 on the 27th, before the start at 21:00, and must be
// written as the 28th. In the second the three days run on as one event, whose end on the 29th is
// kept.
test.for([
  ['ends after midnight', ['2027-03-27'], '01:30', '2027-03-28'],
  ['goes on for days', ['2027-03-27', '2027-03-28', '2027-03-29'], '10:00', '2027-03-29'],
] as const)('the calendar gets the whole of an event that %s', async ([, days, time, lastDay]) => {
  const share = vi.spyOn(device, 'shareFile').mockResolvedValue()
  const party = create('2', 'Concert', [...days], {
    title: 'Campus concert',
    endDate: toMoment(days.at(-1), time),
    preferences: [{ id: 'music', name: 'Music, live' }],
  })
  // Brings a moment into the form of calendar files: 2027-03-27T21:00:00.000Z becomes
  // 20270327T210000Z.
  const write = (day: string, time: string) => toMoment(day, time).replace(/[-:]|\.000/g, '')
  fakeBackEnd({ [getOne]: json(party) })
  await openModule(Events, '/events/details/2')
  // One click is enough, since both events have a single occurrence and no day has to be picked.
  await button('Add to calendar').click()
  await vi.waitFor(() => expect(share).toHaveBeenCalledOnce())
  const [file] = share.mock.lastCall ?? []
  expect([file?.name, file?.type]).toEqual(['Concert.ics', 'text/calendar'])
  // Calendar files end their lines with a carriage return and a line feed. Commas within a value
  // are escaped, as in the expected category.
  const lines = (await file?.text())?.split('\r\n')
  expect(lines).toEqual(
    expect.arrayContaining([
      `DTSTART:${write(days[0], '21:00')}`,
      `DTEND:${write(lastDay, time)}`,
      'SUMMARY:Concert',
      'CATEGORIES:Music\\, live',
    ]),
  )
})

test('the events of one site are never shown at another', async () => {
  vi.spyOn(console, 'error').mockReturnValue()
  fakeBackEnd({ [getList]: json({ events }) })
  const { enterSite } = await openModule(Events, '/events')
  await expect.element(page.getByText('Campus concert')).toBeVisible()
  // From now on every request fails, so anything still shown could only be left over from the
  // first site.
  fakeBackEnd({}, status(500))
  enterSite('Camp')
  // Waits for the failure to show; only then does the absence of the old event mean something.
  await expect.element(button('Retry')).toBeVisible()
  expect(page.getByText('Campus concert').query()).toBeNull()
})
