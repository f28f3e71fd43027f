import type { Geography } from './sharedReducer'

/** Every call names the region of the chosen geography, which outlives the page. */
export const storeRegionCode = (geographies: Geography[], geoCode: string | undefined) => {
  const regionCode = geographies.find(({ code }) => code === geoCode)?.regionCode
  if (regionCode) localStorage.setItem('currentRegionCode', regionCode)
}
