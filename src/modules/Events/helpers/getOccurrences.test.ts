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
