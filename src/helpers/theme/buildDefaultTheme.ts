import { settings } from '@/helpers/settings/settings'
import type { ThemeSetting } from './themeKeys'

const readTheme = (): ThemeSetting[] => {
  try {
    const theme: unknown = JSON.parse(settings.DEFAULT_THEME_JSON)
    return Array.isArray(theme) ? theme : []
  } catch {
    return []
  }
}

/** The theme of users whose organisation has none. */
export const BUILD_DEFAULT_THEME = readTheme()
