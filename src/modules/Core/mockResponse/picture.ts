/** A glimpse of the campus, small enough to stand for every picture. */
export const picture = {
  id: 'campus',
  fileSize: '186',
  mimeType: 'image/webp',
  content:
    'UklGRrIAAABXRUJQVlA4IKYAAACwBQCdASogABQAPtFWpEuoJKOhsAgBABoJYwCdOUFXQBb1uHbauvU20xrHlziqIf5ymFeCwgAAzeafPfAJlrqBS/3Gj6jYrQPpPWWMlW4viDVuaIjj1bsei0+Ec82pX6FwBUsQHAuWyKpZW4FyrF8rYAVx7ark6kpIsG3NcDgijC1QdYZlzsp9983j/sHNZPLP2/B2jUreGCa73GMSHUAzMDCpOTAA',
  fileName: 'campus.webp',
}
