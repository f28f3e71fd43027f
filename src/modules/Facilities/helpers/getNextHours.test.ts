/*
 * Checks which times `getNextHours` picks, with the clock set to different days of one week.
 */
import { expect, test, vi } from 'vitest'
import { getNextHours } from './getNextHours'

/**
 * Without an `openTime` the entry counts as open all day.
 */
const at = (day: string[], openTime: string, closeTime = '') => ({
  day,
  openTime,
  closeTime,
  isOpenAllDay: !openTime,
})

// The first of February 2027 is a Monday.
test.for([
  ['Monday', 1, '12:00-14:00, 18:00-20:00'],
  ['Tuesday', 2, 'Sun open all day'],
  ['Sunday', 7, 'open all day'],
] as const)('on a %s a place tells when it is open next', ([, date, expected]) => {
  // Months count from 0, so 1 is February. Only `Date` is faked; timers keep running.
  vi.useFakeTimers({ now: new Date(2027, 1, date), toFake: ['Date'] })
  const hours = [
    at(['Sunday'], ''),
    at(['Monday'], '12:00', '14:00'),
    at(['Monday'], '18:00', '20:00'),
  ]
  expect(getNextHours(hours, key => key)).toBe(expected)
  expect(getNextHours([], key => key)).toBeUndefined()
})
