import { getThemeVariables } from './getThemeVariables'
import type { ThemeSetting } from './themeKeys'

/** Lays a theme's colours over those of the style sheet. */
export const applyTheme = (settings: ThemeSetting[] = []) => {
  for (const [name, value] of Object.entries(getThemeVariables(settings))) {
    document.documentElement.style.setProperty(name, value)
  }
}
