/*
 * Checks the style variables that themes leave on the root element, from the order of settings to
 * the contrast of texts. The tests share that one element, so the theme is removed after each of
 * them; leftovers would upset the count of variables.
 */
import { afterEach, expect, test } from 'vitest'
import { applyTheme } from './applyTheme'
import { removeTheme } from './removeTheme'
import { replaceTheme } from './replaceTheme'

const { style } = document.documentElement
const apply = (colors: Record<string, string>) =>
  applyTheme(Object.entries(colors).map(([key, value]) => ({ key, value })))

afterEach(removeTheme)

test('the first setting of a colour counts, and one without a colour changes nothing', () => {
  apply({ secondaryColor: 'rgb(115 115 115)', secondaryColorA: '#111111' })
  // The empty secondaryColorA is found first and hides #222222, so the variables of the call
  // before stay.
  apply({ secondaryColorA: '', secondaryColor: '#222222', logo: '#333333' })
  apply({ mainColor: 'url(//outside)' })
  expect(style.getPropertyValue('--color-secondary')).toBe('#737373')
  // These are the secondary colour with its shade, tint and contrast; the logo and the url add
  // none.
  expect(style).toHaveLength(4)
})

test('a new theme keeps no colour of the one before', () => {
  apply({ mainColor: '#111111', secondaryColor: '#222222' })
  replaceTheme([{ key: 'mainColor', value: '#333333' }])
  expect(style.getPropertyValue('--color-primary')).toBe('#333333')
  expect(style.getPropertyValue('--color-secondary')).toBe('')
})

const getLuminance = (name: string) => {
  const hex = style.getPropertyValue(name)
  const weigh = (weight: number, index: number) => {
    const channel = Number.parseInt(hex.slice(index, index + 2), 16) / 255
    return weight * (channel <= 0.04045 ? channel / 12.92 : ((channel + 0.055) / 1.055) ** 2.4)
  }
  // The 0.05 of the contrast formula is already added, so two results can be divided directly:
  // white gives 1.05 and black 0.05, a ratio of 21.
  return 0.05 + weigh(0.2126, 1) + weigh(0.7152, 3) + weigh(0.0722, 5)
}

test.each(['#fdfdfd', '#ffff00', '#7f7f7f', '#e4002b', '#3b82f6', '#14532d', '#000000'])(
  'texts can be read and quiet surfaces seen in a theme of %s',
  color => {
    apply({ mainColor: color, secondaryColor: color, tertiaryColor: color })
    const pairs = [
      ['--color-text', '--color-primary-ultralight'],
      ['--color-text', '--color-primary-lightest'],
      ['--color-text-light', '--color-primary-ultralight'],
      ['--color-text-light', '--color-primary-lightest'],
      ['--color-text-primary', '--color-primary-ultralight'],
      ['--color-primary-ultralight', '--color-dark'],
      ['--color-primary-contrast', '--color-primary'],
      ['--color-secondary-contrast', '--color-secondary'],
      ['--color-tertiary-contrast', '--color-tertiary'],
    ] as const
    for (const [text, background] of pairs) {
      const ratio = getLuminance(text) / getLuminance(background)
      expect(Math.max(ratio, 1 / ratio), `${text} on ${background}`).toBeGreaterThanOrEqual(4.5)
    }
    // Even #fdfdfd must leave a grey here: its lightness is capped at 0.95 * 255 = 242.25, which
    // gives #f2f2f2.
    expect(style.getPropertyValue('--color-primary-ultralight')).not.toBe('#ffffff')
  },
)
