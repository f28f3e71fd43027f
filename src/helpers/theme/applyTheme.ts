/*
 * Picks a theme's three colours from its settings, derives the style variables from them and
 * writes these on the root element. It only sets variables: earlier ones that it doesn't name stay
 * until removeTheme runs.
 */
import { parseColor } from './colors'
import { findThemeColor } from './findThemeColor'
import { getThemeVariables } from './getThemeVariables'
import type { ThemeSetting, themeKeys } from './themeKeys'

/** Lays a theme's colours over those of the brand. */
export const applyTheme = (settings: ThemeSetting[] = []) => {
  const getColor = (name: keyof typeof themeKeys) =>
    parseColor(findThemeColor(settings, name) ?? '')
  const variables = getThemeVariables({
    primary: getColor('primaryColor'),
    secondary: getColor('secondaryColor'),
    tertiary: getColor('tertiaryColor'),
  })
  for (const [name, value] of Object.entries(variables)) {
    document.documentElement.style.setProperty(name, value)
  }
}
