import { type InferOutput, object, string } from 'valibot'

/** The value is a colour, as CSS writes it. */
export const ThemeSetting = object({ key: string(), value: string() })
export type ThemeSetting = InferOutput<typeof ThemeSetting>

/** The settings that may hold each colour of a theme. */
export const themeKeys = {
  primaryColor: ['mainColor'],
  secondaryColor: ['secondaryColorA', 'secondaryColor'],
  tertiaryColor: ['secondaryColorB', 'tertiaryColor'],
}
