import { brandColors } from '@/helpers/brand/brandColors'
import type { ThemeSetting } from '@/helpers/theme/themeKeys'

/** "Pale" is the theme that is hardest to read. */
const colors = {
  ...brandColors,
  Pale: { primary: '#f4f1ea', secondary: '#e9e4d8', tertiary: '#fff3b0' },
}

/** The brands' own colours as customers would set them. */
export const brandThemes: Record<string, ThemeSetting[]> = Object.fromEntries(
  Object.entries(colors).map(([name, { primary, secondary, tertiary }]) => [
    name,
    [
      { key: 'mainColor', value: primary },
      { key: 'secondaryColor', value: secondary },
      { key: 'tertiaryColor', value: tertiary },
    ],
  ]),
)
