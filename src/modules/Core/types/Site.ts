import { boolean, type InferOutput, number, object, string } from 'valibot'
import { PostalAddress } from '@/helpers/addresses/PostalAddress'
import { listOf } from '@/helpers/answers/listOf'
import { maybe } from '@/helpers/answers/maybe'
import { text } from '@/helpers/answers/text'

export const GeoCoordinates = object({ longitude: number(), latitude: number() })
export type GeoCoordinates = InferOutput<typeof GeoCoordinates>

const Currency = object({
  currencyName: maybe(string()),
  currencySymbol: maybe(string()),
  /** Of ISO 4217, such as "AUD". */
  isoCode: string(),
  exchangeRate: maybe(number()),
  precision: maybe(number()),
})
export type Currency = InferOutput<typeof Currency>

/** The user context names only id, code, name, state and currency of the active site. */
export const Site = object({
  id: string(),
  name: text,
  code: maybe(string()),
  isActive: maybe(boolean()),
  contractId: maybe(string()),
  locationtype: maybe(string()),
  additionalInfo: maybe(object({ markdown: text })),
  address: maybe(PostalAddress),
  geoCoordinates: maybe(GeoCoordinates),
  /** Ids of images; the first one is the site's picture. */
  images: maybe(listOf(string())),
  currency: maybe(Currency),
  siteAccessRestrictionLevelId: maybe(string()),
})
export type Site = InferOutput<typeof Site>

/** The answer of every call that lists sites. */
export const SitesAnswer = object({ sites: listOf(Site) })
export type SitesAnswer = InferOutput<typeof SitesAnswer>
