import { expect, test, vi } from 'vitest'
import { getLanguageCode } from './getLanguageCode'
import { getNameOrder } from './getNameOrder'

vi.mock('./getLanguageCode')

test.each([
  ['de-DE', 'Öl, Room 2, Room 10, Zug'],
  ['sv-SE', 'Room 2, Room 10, Zug, Öl'],
  ['keys', 'Öl, Room 2, Room 10, Zug'],
])('in %s names come as %s', (code, sorted) => {
  vi.mocked(getLanguageCode).mockReturnValue(code)
  expect(['Zug', 'Room 10', 'Öl', 'Room 2'].sort(getNameOrder()).join(', ')).toBe(sorted)
})
