/*
 * Checks which svg opening tags lose their fixed size and gain a viewBox, and which pass through
 * untouched.
 */
import { expect, test } from 'vitest'
import { normalizeSvgSize } from './normalizeSvgSize'

// A missing or percentage size counts as 32, so width 48 alone gives 48 by 32. The "$&" must
// survive as plain text.
test.each([
  ['<svg width="32" height="32"><g/></svg>', '<svg width="32" height="32"><g/></svg>'],
  ['<svg width="33" height="20" fill="$&"/>', '<svg viewBox="0 0 33 20" fill="$&"/>'],
  ['<svg width="48">', '<svg viewBox="0 0 48 32">'],
  ['<svg width="100%" height="64">', '<svg viewBox="0 0 32 64" width="100%">'],
  ['<svg stroke-width="64">', '<svg stroke-width="64">'],
  ['<svg height="48" viewBox="0 0 24 24">', '<svg viewBox="0 0 24 24">'],
  ['<svg\n width="64">', '<svg\n width="64">'],
  ['no drawing', 'no drawing'],
])('%j scales to its box as %j', (svg, normalized) => {
  expect(normalizeSvgSize(svg)).toBe(normalized)
})

// The limit is inclusive: 48 is not above 48.
test('a higher limit leaves a larger drawing alone', () => {
  const svg = '<svg width="48" height="48">'
  expect(normalizeSvgSize(svg, 48)).toBe(svg)
})
