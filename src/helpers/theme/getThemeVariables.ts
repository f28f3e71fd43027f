import { black, type Color, isReadable, lighten, mix, parseColor, toHex, white } from './colors'
import { findThemeColor } from './findThemeColor'
import type { ThemeSetting, themeKeys } from './themeKeys'

/** The first colour on the way to another one that can be read on the backgrounds. */
const makeReadable = (color: Color, target: Color, backgrounds: Color[], contrast?: number) => {
  const shades = [0, 0.2, 0.4, 0.6, 0.8].map(weight => mix(color, target, weight))
  return shades.find(shade => isReadable(shade, backgrounds, contrast)) ?? target
}

const getRoleVariables = (role: string, color: Color, text: Color) => ({
  [`--color-${role}`]: toHex(color),
  [`--color-${role}-shade`]: toHex(mix(color, black, 0.2)),
  [`--color-${role}-tint`]: toHex(mix(color, white, 0.2)),
  [`--color-${role}-contrast`]: toHex(
    [text, white].find(candidate => isReadable(candidate, [color])) ?? black,
  ),
})

const getPrimaryVariables = (primary: Color, text: Color, backgrounds: Color[]) => {
  // A bright colour leaves a trace in its tones: white on white shows no card and no line.
  const light = lighten(primary, 0.3, 0.7)
  const lightest = toHex(lighten(primary, 0.6, 0.975))
  return {
    '--color-primary-darker': toHex(lighten(primary, -0.2)),
    '--color-primary-light': toHex(light),
    '--color-primary-lighter': toHex(lighten(primary, 0.5, 0.9)),
    '--color-primary-ultralight': toHex(lighten(primary, 0.55, 0.95)),
    '--color-primary-lightest': lightest,
    '--default-background-color': lightest,
    '--default-shadow': `0 2px 4px rgba(${light.map(Math.round).join(', ')}, 0.24)`,
    '--color-text': toHex(text),
    '--color-text-light': toHex(makeReadable(light, text, backgrounds)),
    '--color-text-primary': toHex(makeReadable(primary, text, backgrounds)),
  }
}

/** What a theme sets in the style sheet; a colour that it lacks leaves its variables alone. */
export const getThemeVariables = (settings: ThemeSetting[]): Record<string, string> => {
  const getColor = (name: keyof typeof themeKeys) =>
    parseColor(findThemeColor(settings, name) ?? '')
  const primary = getColor('primaryColor')
  const secondary = getColor('secondaryColor')
  const tertiary = getColor('tertiaryColor')
  const backgrounds = primary
    ? [white, lighten(primary, 0.6, 0.975), lighten(primary, 0.55, 0.95)]
    : []
  const text = primary ? makeReadable(lighten(primary, -0.2), black, backgrounds, 7) : black
  return {
    ...(primary && getPrimaryVariables(primary, text, backgrounds)),
    ...(primary && getRoleVariables('primary', primary, text)),
    ...(secondary && getRoleVariables('secondary', secondary, text)),
    ...(tertiary && getRoleVariables('tertiary', tertiary, text)),
  }
}
