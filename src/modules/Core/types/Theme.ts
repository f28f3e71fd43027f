export interface ThemeSetting {
  key: string
  /** A colour, as CSS writes it. */
  value: string
}

export interface Theme {
  id: string
  name: string
  settings: ThemeSetting[]
}
