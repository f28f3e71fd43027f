/*
 * Checks how place and time of a pickup affect each other when one of them is chosen, when the
 * offer changes, and when the options are listed. The cases share two places that have 13:00 in
 * common and one further time each. The results are computed while the table is built, so a
 * function that throws fails the whole table and not just its row.
 */
import { expect, test } from 'vitest'
import type { PickupChoice } from '../types/ShopCart'
import { choosePlace, chooseTime, getPlaceOptions, getTimeOptions, renewChoice } from './pickup'

const createPlace = (id: string, ...times: string[]) => ({
  id,
  name: id,
  slots: times.map(time => ({ id: `${id} ${time}`, time })),
})
const places = [createPlace('counter', '12:00', '13:00'), createPlace('shelf', '12:30', '13:00')]
const [counter] = places
/**
 * A complete choice; its slotId has to be built in the same way as in createPlace.
 */
const at = (id: string, time: string): PickupChoice => ({
  spot: { id, name: id },
  time,
  slotId: `${id} ${time}`,
})

test.for<[what: string, result: PickupChoice, expected: PickupChoice]>([
  [
    'a place keeps the time that it has',
    choosePlace(places, { time: '13:00' }, 'shelf'),
    at('shelf', '13:00'),
  ],
  [
    'a place without the time has its first one',
    choosePlace(places, at('counter', '12:00'), 'shelf'),
    at('shelf', '12:30'),
  ],
  [
    'a time keeps the place that has it',
    chooseTime(places, at('counter', '12:00'), '13:00'),
    at('counter', '13:00'),
  ],
  [
    'a time that the place lacks asks for another one',
    chooseTime(places, at('counter', '12:00'), '12:30'),
    { time: '12:30' },
  ],
  ['the only place needs no choice', renewChoice(places.slice(0, 1)), at('counter', '12:00')],
  [
    'the only place is chosen also later',
    renewChoice(places.slice(0, 1), {}),
    at('counter', '12:00'),
  ],
  ['one of several does', renewChoice(places), {}],
  ['what is still offered holds', renewChoice(places, at('shelf', '13:00')), at('shelf', '13:00')],
  [
    'a time that has gone is not replaced',
    renewChoice(places, at('counter', '11:00')),
    { spot: { id: 'counter', name: 'counter' } },
  ],
  ['without its place a time holds', renewChoice(places, at('bar', '13:00')), { time: '13:00' }],
  ['nothing holds where nothing is offered', renewChoice([], at('bar', '13:00')), {}],
])('%s', ([, result, expected]) => {
  // toEqual ignores undefined properties, so a result whose time and slotId are undefined equals
  // an expected choice without them.
  expect(result).toEqual(expected)
})

test('what fits comes first, and all can be chosen', () => {
  const getTimes = (choice: PickupChoice) =>
    getTimeOptions(places, choice).map(({ time, fits }) => [time, fits])
  expect(getTimes({})).toEqual([
    ['12:00', true],
    ['12:30', true],
    ['13:00', true],
  ])
  // The sort is stable: the times that fit stay in order among themselves, and 12:30, which the
  // counter lacks, goes last.
  expect(getTimes({ spot: counter })).toEqual([
    ['12:00', true],
    ['13:00', true],
    ['12:30', false],
  ])
  // Only the shelf has 12:30, so it overtakes the counter, which is first in places.
  expect(getPlaceOptions(places, { time: '12:30' }).map(({ id }) => id)).toEqual([
    'shelf',
    'counter',
  ])
})
