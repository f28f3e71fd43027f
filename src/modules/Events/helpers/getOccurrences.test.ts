import { afterAll, expect, test } from 'vitest'
import { cdp } from 'vitest/browser'
import { getOccurrences } from './getOccurrences'

const setZone = (timezoneId: string) => cdp().send('Emulation.setTimezoneOverride', { timezoneId })

afterAll(() => setZone(''))

/** At eight in Tokyo: the back end may know its days in UTC, or as people there do. */
const breakfast = { startDate: '2027-02-09T23:00:00Z', endDate: '2027-02-10T00:30:00Z' }
const inUtc = { ...breakfast, eventDates: ['2027-02-09', '2027-02-10'] }
const asThere = { ...breakfast, eventDates: ['2027-02-10', '2027-02-11'] }

test.for([
  ['Asia/Tokyo', inUtc, ['2027-02-10', '2027-02-11'], '2027-02-09T23:00'],
  ['Asia/Tokyo', asThere, ['2027-02-10', '2027-02-11'], '2027-02-09T23:00'],
  ['America/Los_Angeles', inUtc, ['2027-02-09', '2027-02-10'], '2027-02-09T23:00'],
  ['America/Los_Angeles', asThere, ['2027-02-10', '2027-02-11'], '2027-02-10T23:00'],
] as const)('in %s, %j is on %j', async ([zone, event, days, firstStart]) => {
  await setZone(zone)
  const occurrences = getOccurrences({ ...event, eventDates: [...event.eventDates] })
  expect(occurrences.map(({ day }) => day)).toEqual(days)
  const [first] = occurrences
  expect(first?.start).toEqual(new Date(`${firstStart}Z`))
  expect(Number(first?.end) - Number(first?.start)).toBe(90 * 60_000)
})

const spring = ['2027-03-22', '2027-04-05']
const autumn = ['2027-10-25', '2027-11-08']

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
    expect(occurrences.map(({ day }) => day)).toEqual(days)
    for (const { start, end } of occurrences) {
      expect([write(start), write(end)]).toEqual(times)
      expect(end.getTime() - start.getTime()).toBeGreaterThan(0)
      expect(end.getTime() - start.getTime()).toBeLessThan(4 * 3_600_000)
    }
  },
)
