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

/** A theme's colour: the first setting that may hold it counts, even when it is empty. */
export const findThemeColor = (settings: ThemeSetting[], color: keyof typeof themeKeys) =>
  settings.find(({ key }) => themeKeys[color].includes(key))?.value
