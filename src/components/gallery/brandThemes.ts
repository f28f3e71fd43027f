const toTheme = (mainColor: string, secondaryColor: string, tertiaryColor: string) =>
  Object.entries({ mainColor, secondaryColor, tertiaryColor }).map(([key, value]) => ({
    key,
    value,
  }))

/** The colours that customers of each brand choose; "Pale" is the theme that is hardest to read. */
export const brandThemes = {
  Pirex: toTheme('#283897', '#9adbcb', '#ffc658'),
  Orlan: toTheme('#0f6b5c', '#f3c9a5', '#f78f6b'),
  Zarn: toTheme('#8a1c4a', '#a8d5e5', '#ffd166'),
  Rudozuzer: toTheme('#3d4451', '#b9cfa0', '#9fd356'),
  Pale: toTheme('#f4f1ea', '#e9e4d8', '#fff3b0'),
}

export type GalleryBrand = keyof typeof brandThemes
