import { black, type Color, isReadable, lighten, mix, toHex, white } from './colors.ts'

/** The first colour on the way to another one that can be read on the backgrounds. */
const makeReadable = (color: Color, target: Color, backgrounds: Color[], contrast?: number) => {
  const shades = [0, 0.2, 0.4, 0.6, 0.8].map(weight => mix(color, target, weight))
  return shades.find(shade => isReadable(shade, backgrounds, contrast)) ?? target
}

/** The tones of the main colour, and the texts that can be read on the quiet ones. */
const getTones = (primary: Color) => {
  const lightness = (Math.max(...primary) + Math.min(...primary)) / 510
  const darker = lighten(primary, -0.2)
  const light = lighten(primary, 0.3, 0.7)
  // The grounds are as calm below a dark colour, and a bright one leaves a trace in them: white on
  // white shows no card and no line.
  const ultralight = lighten(primary, Math.max(0.55, 0.92 - lightness), 0.95)
  const lightest = lighten(primary, Math.max(0.6, 0.97 - lightness), 0.975)
  const backgrounds = [white, ultralight, lightest]
  const text = makeReadable(darker, black, backgrounds, 7)
  return {
    'primary-darker': darker,
    'primary-light': light,
    'primary-lighter': lighten(primary, 0.5, 0.9),
    'primary-ultralight': ultralight,
    'primary-lightest': lightest,
    text,
    dark: makeReadable(mix(primary, black, 0.2), text, [white], 7),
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

interface ThemeColors {
  primary?: Color
  secondary?: Color
  tertiary?: Color
}

/** The variables of the style sheet that follow from a theme's colours; one that it lacks sets none. */
export const getThemeVariables = ({
  primary,
  secondary,
  tertiary,
}: ThemeColors): Record<string, string> => {
  const tones = primary && getTones(primary)
  const colors = {
    ...tones,
    ...getRole('primary', primary, tones?.text),
    ...getRole('secondary', secondary, tones?.text),
    ...getRole('tertiary', tertiary, tones?.text),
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
