import type { ThemeSetting } from '@/helpers/theme/themeKeys'

/** What an order draft carries as theme when its user has none. */
export const defaultThemeSettings: ThemeSetting[] = []
