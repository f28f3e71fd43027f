import { applyTheme } from './applyTheme'
import { BUILD_DEFAULT_THEME } from './buildDefaultTheme'
import { removeTheme } from './removeTheme'

/** Shows a theme, else that of the build; nothing stays of the one before, which may have set more. */
export const replaceTheme = (settings = BUILD_DEFAULT_THEME) => {
  removeTheme()
  applyTheme(settings)
}
