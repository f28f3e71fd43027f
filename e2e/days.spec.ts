/*
 * Checks that events, news and stays fall on the right calendar day for browsers in three time
 * zones. The process that runs the tests may be in yet another zone, so getMoment turns an hour on
 * the clocks of the browser's zone into a moment, and format turns moments back into the days
 * people should read there. The answers of the gateway are built from these moments and scripted
 * before the page that asks for them is opened.
 */
import { readFile } from 'node:fs/promises'
import { signIn } from './support/signIn.ts'
import { expect, test } from './support/test.ts'

const hour = 3_600_000

/** What the clocks of a time zone show, as if that were the time in Greenwich. */
const readClock = (timeZone: string, time: number) =>
  Date.parse(`${new Date(time).toLocaleString('sv', { timeZone }).replace(' ', 'T')}Z`)

/** An hour on the clocks of a time zone, some days from today there. */
const getMoment = (timeZone: string, days: number, hours: number) => {
  // The text that readClock parses has no milliseconds. Left in here, they would end up in the
  // result, and toText would not cut them off.
  const now = Math.floor(Date.now() / 1000) * 1000
  const clock = readClock(timeZone, now)
  // Hours outside 0 to 23 roll over into other days: 1 day and 21 hours make 45, which is 21:00
  // tomorrow, and -1 day and 23 hours make -1, which is 23:00 yesterday.
  const wanted = new Date(clock).setUTCHours(24 * days + hours, 0, 0, 0)
  // Treats the distance on the clock as real time. If the clocks go forward on the way, 21:00
  // comes out as 22:00, and the correction below takes that hour off again.
  const moment = now + wanted - clock
  // The clocks may be changed in between.
  return new Date(moment + wanted - readClock(timeZone, moment))
}

const toText = (date: Date) => date.toISOString().replace('.000', '')

// West of Greenwich, there, and east of it.
for (const timezoneId of ['America/Los_Angeles', 'Europe/London', 'Asia/Tokyo']) {
  // The group gives test.use a scope of its own; at the top level, a zone would apply to the whole
  // file.
  test.describe(() => {
    test.use({ timezoneId })

    const at = (days: number, hours: number) => getMoment(timezoneId, days, hours)
    // The event takes place tomorrow and again a week later, and endDate is the end of the second
    // time. The eventDates are days in Greenwich: 21:00 in Los Angeles is already the next day
    // there, and 7:00 in Tokyo still the day before.
    const createEvent = (name: string, from: number, length: number) => {
      const starts = [at(1, from), at(8, from)]
      const startDate = toText(at(1, from))
      const endDate = toText(new Date(at(8, from).getTime() + length * hour))
      const eventDates = starts.map(start => toText(start).slice(0, 10))
      return { id: name, name, startDate, endDate, eventDates }
    }
    const format = (date: Date, options: Intl.DateTimeFormatOptions) =>
      date.toLocaleDateString('en-US', { ...options, timeZone: timezoneId })
    const inNumbers = { year: 'numeric', month: '2-digit', day: '2-digit' } as const

    test(`Events, news and stays have the days of the calendar in ${timezoneId}`, async ({
      page,
      gateway,
    }) => {
      // Four and a half hours from 21:00 reach past midnight, so the party ends on another day
      // than it starts.
      const party = createEvent('Party', 21, 4.5)
      const events = [createEvent('Breakfast', 7, 1), party]
      await gateway.script({ call: 'GET /v3/event/list', body: { events }, times: 'always' })
      await gateway.script({ call: 'GET /v4/event', status: 200, body: party })
      const contents = [{ id: '1', title: 'Late news', publishedDate: toText(at(-1, 23)) }]
      await gateway.script({
        call: 'GET /v2/content/homepage',
        body: { contents },
        times: 'always',
      })
      await signIn(page, await gateway.addUser())
      for (const text of ['BreakfastTomorrow', 'PartyTomorrow']) {
        await expect(page.getByRole('listitem').filter({ hasText: text })).toBeVisible()
      }
      await page.goto('/events')
      await page.getByRole('button', { name: 'Tomorrow' }).click()
      await expect(page.getByRole('link', { name: 'Breakfast' })).toHaveCount(1)
      await page.getByRole('link', { name: 'Party' }).click()
      await page.getByRole('button', { name: 'Add to calendar' }).click()
      // The wait begins before the click that causes the download, or the event could be missed.
      const download = page.waitForEvent('download')
      const name = format(at(1, 12), { dateStyle: 'long' })
      await page.getByRole('dialog').getByRole('button', { name, exact: true }).click()
      const file = await download
      expect(file.suggestedFilename()).toBe('Party.ics')
      const text = await readFile(await file.path(), 'utf8')
      const toStamp = (date: Date) => toText(date).replaceAll(/[-:]/g, '')
      expect(text).toContain(`DTSTART:${toStamp(at(1, 21))}`)
      // Counted from tomorrow's start, as the endDate of the event lies a week later.
      expect(text).toContain(`DTEND:${toStamp(new Date(at(1, 21).getTime() + 4.5 * hour))}`)

      await page.goto('/content')
      const news = page.getByRole('listitem').filter({ hasText: 'Late news' })
      await expect(news).toContainText(format(at(-1, 12), inNumbers))

      const createStay = (id: string, days: number) => {
        // American order is month, day, year: 03/09/2027 becomes 2027-03-09.
        const [month, day, year] = format(at(days, 12), inNumbers).split('/')
        return { id, reservationNumber: id, departureDateLocal: `${year}-${month}-${day}T00:00:00` }
      }
      const stays = [createStay('Left yesterday', -1), createStay('Leaves today', 0)]
      await gateway.script({ call: 'GET /v3/stays', body: { stays } })
      await page.goto('/accomodation')
      await expect(page.getByRole('link', { name: 'Leaves today' })).toBeVisible()
      await expect(page.getByRole('link', { name: 'Left yesterday' })).toBeHidden()
    })
  })
}
