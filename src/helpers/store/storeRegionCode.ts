import { storeText } from '@/helpers/persistence/storeText'
import type { Geography } from './sharedReducer'

/** Keeps the region of the chosen geography, which every call names. */
export const storeRegionCode = (geographies: Geography[], geoCode: string | undefined) => {
  const regionCode = geographies.find(({ code }) => code === geoCode)?.regionCode
  if (regionCode) storeText(localStorage, 'currentRegionCode', regionCode)
}
