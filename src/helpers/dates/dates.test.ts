/*
 * Checks the date helpers in a browser whose time zone is switched over the DevTools protocol.
 * Days must stay the same on both sides of Greenwich, while times of day must follow the zone once
 * the page reports a change of visibility. A zone lasts beyond the test that sets it, so it is set
 * once more at the end.
 */
import { afterAll, expect, test, vi } from 'vitest'
import { cdp } from 'vitest/browser'
import { formatDate } from './formatDate'
import { formatDateTime } from './formatDateTime'
import { formatDateTimeWithWeekday } from './formatDateTimeWithWeekday'
import { formatDateWithWeekday } from './formatDateWithWeekday'
import { formatDay } from './formatDay'
import { formatTime } from './formatTime'
import { getDeviceLocale } from './getDeviceLocale'
import { parseLocalDate } from './parseLocalDate'

const setZone = (timezoneId: string) => cdp().send('Emulation.setTimezoneOverride', { timezoneId })

afterAll(() => setZone(''))

test.each(['America/Los_Angeles', 'Pacific/Auckland'])(
  'a day stays the same day in %s',
  async zone => {
    await setZone(zone)
    // Proves that the override took hold: on a machine left at UTC, the checks below would show
    // nothing.
    expect(new Date(2023, 1, 10).getTimezoneOffset()).not.toBe(0)
    const midnight = new Date(2023, 1, 10)
    expect(parseLocalDate('2023-02-10')).toEqual(midnight)
    // The zone behind the time is ignored: as an instant, this would already be 11 February in
    // Auckland.
    expect(parseLocalDate('2023-02-10T14:30:00Z')).toEqual(midnight)
    expect(parseLocalDate(new Date(2023, 1, 10, 23, 59))).toEqual(midnight)
    expect(parseLocalDate('2023-02-10T14:30:05Z', true)).toEqual(new Date(2023, 1, 10, 14, 30, 5))
    expect(parseLocalDate('2023-02-10', true)).toEqual(midnight)
    // This form doesn't match the pattern of parseLocalDate, so Date reads it and keeps the time
    // even without being asked.
    expect(parseLocalDate('Feb 10, 2023 14:30')).toEqual(new Date(2023, 1, 10, 14, 30))
    expect(formatDay(midnight)).toBe('2023-02-10')
  },
)

test('dates are written as the language does', () => {
  const date = new Date(2023, 1, 3, 14, 5)
  expect(formatDate(date, 'de-DE')).toBe('03.02.2023')
  expect(formatDateWithWeekday(date, 'en-US', { month: 'short' })).toBe('Fri, Feb 03, 2023')
  expect(formatDateTime(date, 'de-DE')).toBe('3.2.2023, 14:05')
  expect(formatDateTimeWithWeekday(date, 'de-DE')).toBe('Fr., 03.02.2023, 14:05')
  expect(formatDate(date, 'keys')).toBe('02/03/2023')
  // Browsers differ in the kind of space before "PM".
  expect(formatTime(date)).toMatch(/^02:05\sPM$/)
})

test('who comes back to the app in another place reads the times of that place', async () => {
  const travelTo = async (zone: string) => {
    await setZone(zone)
    // On this event writeDate drops its formats, which would go on writing in the zone they were
    // made in.
    document.dispatchEvent(new Event('visibilitychange'))
  }
  const date = new Date('2023-02-10T12:00:00Z')
  await travelTo('America/Los_Angeles')
  expect(formatDateTime(date, 'de-DE')).toBe('10.2.2023, 04:00')
  await travelTo('Pacific/Auckland')
  expect(formatDateTime(date, 'de-DE')).toBe('11.2.2023, 01:00')
})

test.each([
  ['de-CH', 'de-CH'],
  ['c', 'en-US'],
  ['', 'en-US'],
])('on a device that calls its language "%s", dates are written as in %s', (language, expected) => {
  // "c" is no valid language tag: Intl.Locale throws, and the app's own language steps in.
  vi.spyOn(navigator, 'language', 'get').mockReturnValue(language)
  expect(getDeviceLocale()).toBe(expected)
})
