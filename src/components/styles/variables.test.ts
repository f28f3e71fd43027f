/*
 * Compares the colours in `variables.css` with those that `applyTheme` derives from three main
 * colours, so that a change to only one of the two is noticed.
 */
import './variables.css'
import { expect, test } from 'vitest'
import { applyTheme } from '@/helpers/theme/applyTheme'
import { removeTheme } from '@/helpers/theme/removeTheme'

const { style } = document.documentElement
const read = (names: string[]) =>
  names.map(name => [name, getComputedStyle(document.documentElement).getPropertyValue(name)])

test('the palette without a theme is what a theme of its main colours gives', () => {
  applyTheme([
    { key: 'mainColor', value: '#283897' },
    { key: 'secondaryColor', value: '#9adbcb' },
    { key: 'tertiaryColor', value: '#ffc658' },
  ])
  // Copied, because `style` is live and loses these names with `removeTheme`.
  const names = [...style]
  const themed = read(names)
  removeTheme()
  expect(style).toHaveLength(0)
  expect(names).toHaveLength(23)
  expect(themed).toEqual(read(names))
})
