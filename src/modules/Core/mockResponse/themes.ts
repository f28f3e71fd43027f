/**
 * Turns a map of colours into the list of settings that a theme carries. The two themes share only
 * `mainColor`, so a reader can't count on finding any other key.
 */
const toSettings = (colours: Record<string, string>) =>
  Object.entries(colours).map(([key, value]) => ({ key, value, image: null }))

export const riverTheme = {
  id: 'river',
  name: 'River',
  settings: toSettings({
    mainColor: '#287c83',
    secondaryColorA: '#a8dbd1',
    secondaryColorB: '#f5b942',
    headerColor: '#ffffff',
    linkColor: '#287c83',
  }),
}

export const harbourTheme = {
  id: 'harbour',
  name: 'Harbour',
  settings: toSettings({
    mainColor: '#1d4f91',
    secondaryColor: '#8fd3c8',
    tertiaryColor: '#ffab76',
  }),
}
