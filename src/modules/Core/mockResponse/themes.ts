import type { Theme } from '../types/Theme'

const toSettings = (colours: Record<string, string>) =>
  Object.entries(colours).map(([key, value]) => ({ key, value }))

export const riverTheme: Theme = {
  id: 'river',
  name: 'River',
  settings: toSettings({
    mainColor: '#14575b',
    secondaryColorA: '#f2b84b',
    secondaryColorB: '#cfe6df',
    headerColor: '#ffffff',
    linkColor: '#14575b',
  }),
}

export const harbourTheme: Theme = {
  id: 'harbour',
  name: 'Harbour',
  settings: toSettings({
    mainColor: '#1d4f91',
    secondaryColor: '#8fd3c8',
    tertiaryColor: '#dbe7f6',
  }),
}
