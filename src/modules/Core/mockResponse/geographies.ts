/**
 * Turns the table of names into a list of geolocations, all with the region code EU.
 */
const names = {
  AF: 'Africa',
  AS: 'Asia',
  EU: 'Europe',
  LA: 'Latin America',
  ME: 'Middle East',
  NA: 'North America',
  OC: 'Oceania',
  UK: 'United Kingdom',
}

export const geographies = {
  geolocationCode: 'EU',
  geolocations: Object.entries(names).map(([code, name]) => ({ name, code, regionCode: 'EU' })),
}
