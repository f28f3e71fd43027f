import type { ThemeSetting } from '@/helpers/theme/themeKeys'

export interface Theme {
  id: string
  name: string
  settings: ThemeSetting[]
}
