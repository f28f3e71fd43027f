import { parseSetting } from '@/helpers/settings/parseSetting'
import { settings } from '@/helpers/settings/settings'
import type { ThemeSetting } from './themeKeys'

const theme = parseSetting(settings.DEFAULT_THEME_JSON)

/** The theme of users whose organisation has none. */
export const BUILD_DEFAULT_THEME: ThemeSetting[] = Array.isArray(theme) ? theme : []
