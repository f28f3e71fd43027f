import { black, type Color, isReadable, lighten, mix, parseColor, toHex, white } from './colors'
import { findThemeColor } from './findThemeColor'
import type { ThemeSetting, themeKeys } from './themeKeys'

/** The first colour on the way to another one that can be read on the backgrounds. */
const makeReadable = (color: Color, target: Color, backgrounds: Color[], contrast?: number) => {
  const shades = [0, 0.2, 0.4, 0.6, 0.8].map(weight => mix(color, target, weight))
  return shades.find(shade => isReadable(shade, backgrounds, contrast)) ?? target
}

/** The tones of the main colour, and the texts that can be read on the quiet ones. */
const getTones = (primary: Color) => {
  const darker = lighten(primary, -0.2)
  const light = lighten(primary, 0.3, 0.7)
  // A bright colour leaves a trace in its tones: white on white shows no card and no line.
  const ultralight = lighten(primary, 0.55, 0.95)
  const lightest = lighten(primary, 0.6, 0.975)
  const backgrounds = [white, ultralight, lightest]
  const text = makeReadable(darker, black, backgrounds, 7)
  return {
    'primary-darker': darker,
    'primary-light': light,
    'primary-lighter': lighten(primary, 0.5, 0.9),
    'primary-ultralight': ultralight,
    'primary-lightest': lightest,
    text,
    'text-light': makeReadable(light, text, backgrounds),
    'text-primary': makeReadable(primary, text, backgrounds),
  }
}

const getRole = (role: string, color: Color | undefined, text = black) =>
  color && {
    [role]: color,
    [`${role}-shade`]: mix(color, black, 0.2),
    [`${role}-tint`]: mix(color, white, 0.2),
    [`${role}-contrast`]: [text, white].find(shade => isReadable(shade, [color])) ?? black,
  }

/** What a theme sets in the style sheet; a colour that it lacks leaves its variables alone. */
export const getThemeVariables = (settings: ThemeSetting[]): Record<string, string> => {
  const getColor = (name: keyof typeof themeKeys) =>
    parseColor(findThemeColor(settings, name) ?? '')
  const primary = getColor('primaryColor')
  const tones = primary && getTones(primary)
  const colors = {
    ...tones,
    ...getRole('primary', primary, tones?.text),
    ...getRole('secondary', getColor('secondaryColor'), tones?.text),
    ...getRole('tertiary', getColor('tertiaryColor'), tones?.text),
  }
  const variables = Object.entries(colors).map(([name, color]) => [`--color-${name}`, toHex(color)])
  return {
    ...Object.fromEntries(variables),
    ...(tones && {
      '--default-background-color': toHex(tones['primary-lightest']),
      '--default-shadow': `0 2px 4px rgba(${tones['primary-light'].map(Math.round).join(', ')}, 0.24)`,
    }),
  }
}
