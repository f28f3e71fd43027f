/*
 * Checks which meal is chosen at an hour of the day, passing what getChoosableMoments leaves on to
 * chooseMoment.
 */
import { expect, test, vi } from 'vitest'
import type { Moment } from '../config'
import { chooseMoment, getChoosableMoments } from './getMoments'

const today = '2027-02-01'
const meals: Moment[] = ['lunch', 'breakfast']

test.for<[hour: number, strDate: string, chosen: string | undefined, expected: string]>([
  [8, today, undefined, 'breakfast'],
  [12, today, undefined, 'lunch'],
  // Nobody can have breakfast any more.
  [12, today, 'breakfast', 'lunch'],
  [22, today, undefined, 'lunch'],
  [20, '2027-02-02', undefined, 'lunch'],
  [20, '2027-02-02', 'breakfast', 'breakfast'],
])('at %d for %s, with %s chosen', ([hour, strDate, chosen, expected]) => {
  // Months count from 0, so this is the first of February, the same day as today above. Only Date
  // is faked, so timers run as usual.
  vi.useFakeTimers({ now: new Date(2027, 1, 1, hour), toFake: ['Date'] })
  expect(chooseMoment(getChoosableMoments(meals, strDate), chosen)).toBe(expected)
})

test('a menu for the whole day comes first, and no menu has no meal', () => {
  expect(chooseMoment(getChoosableMoments([...meals, 'dailyMenu'], today))).toBe('dailyMenu')
  expect(chooseMoment([], 'lunch')).toBeUndefined()
})
