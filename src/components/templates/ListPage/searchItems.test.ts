/*
 * Checks `searchItems` with a table of search texts and the ids each must find, over items with an
 * entity, Turkish letters, a date and a number.
 */
import { expect, test } from 'vitest'
import { formatDateWithWeekday } from '@/helpers/dates/formatDateWithWeekday'
import { searchItems } from './searchItems'

/**
 * The number in `seats` and the undefined description must neither match nor throw.
 */
const items = [
  { id: '1', title: 'Bar and Coffee', description: 'Ground floor', seats: 40 },
  { id: '2', title: 'Coffee corner', description: 'Barista on weekdays' },
  { id: '3', title: 'Caf&eacute; Canteen', description: undefined },
  { id: '4', title: 'İlk yardım', description: 'IŞIK' },
  { id: '5', title: 'Lampa', description: formatDateWithWeekday(new Date(2027, 0, 2), 'sv-SE') },
]

test.each([
  ['coffee  bar', ['1', '2']],
  ['BARISTA', ['2']],
  ['café', ['3']],
  ['eacute', []],
  ['', ['1', '2', '3', '4', '5']],
  ['ilk yardım', ['4']],
  ['ışık', ['4']],
  ['2027-01', ['5']],
  ['CORNER WEEKDAYS BARİSTA', ['2']],
  // Neither across two fields nor in numbers.
  ['coffeeground', []],
  ['40', []],
])('"%s" finds %j', (text, ids) => {
  // Fields are joined with a space, hence "coffeeground" finds nothing.
  const found = searchItems(items, ['title', 'description', 'seats'], text)
  expect(found.map(({ id }) => id)).toEqual(ids)
})
