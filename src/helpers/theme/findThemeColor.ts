import { type ThemeSetting, themeKeys } from './themeKeys'

/** A theme's colour: the first setting that may hold it counts, even when it is empty. */
export const findThemeColor = (settings: ThemeSetting[], color: keyof typeof themeKeys) =>
  settings.find(({ key }) => themeKeys[color].includes(key))?.value
