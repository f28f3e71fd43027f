/*
 * Checks that names sort by the app's language: Swedish puts "Ö" after "Z", and "Room 2" precedes
 * "Room 10".
 */
import { expect, test } from 'vitest'
import { getNameOrder } from './getNameOrder'
import { speakForTest } from './speakForTest'

test.each([
  ['de-DE', 'Öl, Room 2, Room 10, Zug'],
  ['sv-SE', 'Room 2, Room 10, Zug, Öl'],
  ['keys', 'Öl, Room 2, Room 10, Zug'],
])('in %s names come as %s', (code, sorted) => {
  speakForTest(code)
  expect(['Zug', 'Room 10', 'Öl', 'Room 2'].sort(getNameOrder()).join(', ')).toBe(sorted)
})
