import type { PostalAddress } from '@/helpers/addresses/getAddressLines'

export interface GeoCoordinates {
  longitude: number
  latitude: number
}

export interface Currency {
  currencyName?: string
  currencySymbol?: string
  /** Of ISO 4217, such as "AUD". */
  isoCode: string
  exchangeRate?: number
  precision?: number
}

/** The user context names only id, code, name, state and currency of the active site. */
export interface Site {
  id: string
  name: string
  code?: string
  isActive?: boolean
  contractId?: string
  locationtype?: string
  additionalInfo?: { markdown?: string; html?: string } | null
  address?: PostalAddress | null
  geoCoordinates?: GeoCoordinates | null
  /** Ids of images; the first one is the site's picture. */
  images?: string[]
  siteMapImage?: string
  selfRegistrationDuration?: number | null
  currency?: Currency
  siteAccessRestrictionLevelId?: string | null
}
