/*
 * Checks that known entities are decoded, while bare ampersands, unknown entities and tags, even
 * `</textarea>`, stay as they are.
 */
import { expect, test } from 'vitest'
import { decodeEntities } from './decodeEntities'

test.each([
  ['Caf&eacute; &amp; bar &#127861; &lt;b&gt;', 'Café & bar 🍵 <b>'],
  ['R&D <3 &zap;', 'R&D <3 &zap;'],
  ['&amp;</textarea><b>a</b>', '&</textarea><b>a</b>'],
])('%s reads %s', (text, expected) => {
  expect(decodeEntities(text)).toBe(expected)
})
