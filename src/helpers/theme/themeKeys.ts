export interface ThemeSetting {
  key: string
  /** A colour, as CSS writes it. */
  value: string
}

/** The settings that may hold each colour of a theme. */
export const themeKeys = {
  primaryColor: ['mainColor'],
  secondaryColor: ['secondaryColorA', 'secondaryColor'],
  tertiaryColor: ['secondaryColorB', 'tertiaryColor'],
}
