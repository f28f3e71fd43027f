import type { ThemeSetting } from '@/helpers/theme/themeKeys'

const toTheme = (mainColor: string, secondaryColor: string, tertiaryColor: string) =>
  Object.entries({ mainColor, secondaryColor, tertiaryColor }).map(([key, value]) => ({
    key,
    value,
  }))

/** Colours as customers of each brand choose them; "Pale" is the theme that is hardest to read. */
export const brandThemes: Record<string, ThemeSetting[]> = {
  Pirex: toTheme('#283897', '#9adbcb', '#ffc658'),
  Orlan: toTheme('#2b7a78', '#f2cfa7', '#ffb38a'),
  Zarn: toTheme('#6b2d4e', '#a8d5e5', '#ffd166'),
  Rudozuzer: toTheme('#3d4451', '#b9cfa0', '#9fd356'),
  Pale: toTheme('#f4f1ea', '#e9e4d8', '#fff3b0'),
}
