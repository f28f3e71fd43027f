/** "North-B-12-204": a part of the site's name, the building B-12, the room 204. */
const codeParts = /^([^-]*)-([^-]+-[^-]+)-(.+)$/

/** What a code says that names a place in words. */
export const readLocationCode = <Site extends { name: string }>(code: string, sites: Site[]) => {
  const [, sitePart, buildingText, roomText] = code.trim().match(codeParts) ?? []
  if (sitePart === undefined) return
  const site = sites.find(({ name }) => name.toLowerCase().includes(sitePart.toLowerCase()))
  return site && { site, buildingText, roomText }
}
