/*
 * Checks in a real browser on which days and at what times events go on, for users in several time
 * zones and across changes of the clocks. Each test sets its zone first, since the override
 * outlasts the test that made it, and then compares the results of getOccurrences, getSpan and
 * getNextDay with local days and moments.
 */
import { afterAll, expect, test, vi } from 'vitest'
import { cdp } from 'vitest/browser'
import { formatDay } from '@/helpers/dates/formatDay'
import { getNextDay } from './getNextDay'
import { getOccurrences } from './getOccurrences'
import { getSpan } from './getSpan'

/**
 * Changes the zone of the browser itself, so that Date and its local getters follow it.
 */
const setZone = (timezoneId: string) => cdp().send('Emulation.setTimezoneOverride', { timezoneId })

// The override is made in the browser, outside of what Vitest resets, so it is lifted here.
afterAll(() => setZone(''))

/** At eight in Tokyo: the back end may know its days in UTC, or as people there do. */
const breakfast = { startDate: '2027-02-09T23:00:00Z', endDate: '2027-02-10T00:30:00Z' }
/**
 * The first day equals the date in startDate, so the days are taken as UTC: in Tokyo, where it is
 * already the 10th, each moves one day on.
 */
const inUtc = { ...breakfast, eventDates: ['2027-02-09', '2027-02-10'] }
/**
 * The first day differs from the date in startDate, so the days stay as written. In Los Angeles
 * the event then begins at 15:00 on the 10th, which is 23:00 in UTC.
 */
const asThere = { ...breakfast, eventDates: ['2027-02-10', '2027-02-11'] }

test.for([
  ['Asia/Tokyo', inUtc, ['2027-02-10', '2027-02-11'], '2027-02-09T23:00'],
  ['Asia/Tokyo', asThere, ['2027-02-10', '2027-02-11'], '2027-02-09T23:00'],
  ['America/Los_Angeles', inUtc, ['2027-02-09', '2027-02-10'], '2027-02-09T23:00'],
  ['America/Los_Angeles', asThere, ['2027-02-10', '2027-02-11'], '2027-02-10T23:00'],
] as const)('in %s, %j is on %j', async ([zone, event, days, firstStart]) => {
  await setZone(zone)
  const occurrences = getOccurrences({ ...event, eventDates: [...event.eventDates] })
  expect(occurrences.flatMap(({ days }) => days)).toEqual(days)
  const [first] = occurrences
  expect(first?.start).toEqual(new Date(`${firstStart}Z`))
  expect(Number(first?.end) - Number(first?.start)).toBe(90 * 60_000)
})

/**
 * Between the two days of each pair the clocks in Berlin change: from one hour ahead of UTC to two
 * in spring, and back in autumn.
 */
const spring = ['2027-03-22', '2027-04-05']
const autumn = ['2027-10-25', '2027-11-08']

// In the fifth row the start is 11:15 in summer time, but 10:00 in UTC is only 11:00 in winter
// time, before the event would begin. The end is therefore moved an hour on, to 12:00.
test.for([
  ['before noon', spring, '10:15', '10:00', ['11:15', '12:00']],
  ['before noon', autumn, '09:15', '11:00', ['11:15', '12:00']],
  ['late in the evening', spring, '22:30', '21:45', ['23:30', '23:45']],
  ['across midnight', spring, '21:00', '23:30', ['22:00', '01:30']],
  ['at one time in UTC all year', autumn, '09:15', '10:00', ['11:15', '12:00']],
  ['at one time in UTC all year, an hour long', autumn, '09:00', '10:00', ['11:00', '12:00']],
] as const)(
  '%s, an event keeps its days and times when the clocks are changed: %j',
  async ([, days, start, end, times]) => {
    await setZone('Europe/Berlin')
    const occurrences = getOccurrences({
      startDate: `${days[0]}T${start}:00Z`,
      endDate: `${days[1]}T${end}:00Z`,
      eventDates: [...days],
    })
    const write = (date: Date) => date.toLocaleTimeString('de-DE', { timeStyle: 'short' })
    expect(occurrences.flatMap(({ days }) => days)).toEqual(days)
    for (const { start, end } of occurrences) {
      expect([write(start), write(end)]).toEqual(times)
      // Clock times alone don't show an end on the wrong day, so the length is checked too; the
      // longest row takes three and a half hours.
      expect(end.getTime() - start.getTime()).toBeGreaterThan(0)
      expect(end.getTime() - start.getTime()).toBeLessThan(4 * 3_600_000)
    }
  },
)

const january = ['2027-01-08', '2027-01-09', '2027-01-10']
const october = ['2027-10-30', '2027-10-31']

// In the first row the end, 06:00 on the last day, comes before 18:00 and twelve hours after the
// evening before. That is longer than the eight hours of a night, so it is one occurrence with
// three days.
test.for([
  ['Europe/Berlin', january, '2027-01-08T18:00', '2027-01-10T06:00'],
  ['Europe/Berlin', january, '2027-01-08T18:00', '2027-01-10T12:00'],
  ['Europe/Berlin', january, '2027-01-08T18:00', '2027-01-10T17:30'],
  ['Europe/Berlin', january, '2027-01-08T00:00', '2027-01-10T00:00'],
  ['Europe/Berlin', october, '2027-10-30T18:00', '2027-10-31T12:00'],
  ['Europe/Berlin', october, '2027-10-30T00:00', '2027-11-01T00:00'],
  ['Asia/Tokyo', january, '2027-01-08T18:00', '2027-01-10T12:00'],
  ['America/Los_Angeles', january, '2027-01-08T10:00', '2027-01-10T09:00'],
] as const)(
  'in %s, an event on %j, from %s to %s, has these days and is over then',
  async ([zone, eventDates, startDate, endDate]) => {
    // Has to come before the dates are made: their strings name no zone and are read in the
    // current one.
    await setZone(zone)
    const [start, end] = [new Date(startDate), new Date(endDate)]
    const event = {
      startDate: start.toISOString(),
      endDate: end.toISOString(),
      eventDates: [...eventDates],
    }
    expect(getOccurrences(event).flatMap(({ days }) => days)).toEqual(eventDates)
    expect(getSpan(event)).toEqual({ start, end })
    // One millisecond before the end the event still goes on. Where it ends at midnight, that
    // moment belongs to the day before, so the last day would be the wrong answer.
    vi.useFakeTimers({ now: end.getTime() - 1, toFake: ['Date'] })
    expect(getNextDay(event)).toBe(formatDay(new Date()))
    vi.setSystemTime(end)
    expect(getNextDay(event)).toBeUndefined()
  },
)

test('an event of several evenings, each across midnight, has them all', async () => {
  await setZone('Europe/Berlin')
  // From 21:00 to 00:30 is three and a half hours, short enough for an evening that begins anew on
  // each day.
  const event = {
    startDate: new Date('2027-01-08T21:00').toISOString(),
    endDate: new Date('2027-01-09T00:30').toISOString(),
    eventDates: ['2027-01-08', '2027-01-09'],
  }
  expect(getOccurrences(event)).toMatchObject([
    { days: ['2027-01-08'], end: new Date('2027-01-09T00:30') },
    { days: ['2027-01-09'], end: new Date('2027-01-10T00:30') },
  ])
  expect(getSpan(event).end).toEqual(new Date('2027-01-10T00:30'))
})

test('an event ends after midnight where the back end writes the end of its first day', async () => {
  await setZone('Europe/Berlin')
  const [start, end] = [new Date('2027-01-08T22:00'), new Date('2027-01-09T02:00')]
  const event = { startDate: start.toISOString(), eventDates: ['2027-01-08'] }
  // As written, the end is 02:00 on the 8th, twenty hours before the start; getSpan has to give
  // 02:00 on the 9th.
  expect(getSpan({ ...event, endDate: '2027-01-08T01:00:00Z' })).toEqual({ start, end })
})
