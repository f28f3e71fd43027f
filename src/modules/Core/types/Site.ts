import { type InferOutput, number, object, string } from 'valibot'
import { PostalAddress } from '@/helpers/addresses/PostalAddress'
import { listOf } from '@/helpers/answers/listOf'
import { maybe } from '@/helpers/answers/maybe'
import { text } from '@/helpers/answers/text'

export const GeoCoordinates = object({ longitude: number(), latitude: number() })
export type GeoCoordinates = InferOutput<typeof GeoCoordinates>

/** `isoCode` is of ISO 4217, such as "AUD". */
const Currency = object({ isoCode: string() })

const common = { id: string(), name: text, currency: maybe(Currency) }

/** The site at which the user is, as the user context tells of it. */
export const ActiveSite = object(common)

export const Site = object({
  ...common,
  additionalInfo: maybe(object({ markdown: text })),
  address: maybe(PostalAddress),
  geoCoordinates: maybe(GeoCoordinates),
  /** Ids of images; the first one is the site's picture. */
  images: maybe(listOf(string())),
})
export type Site = InferOutput<typeof Site>

/** The answer of every call that lists sites. */
export const SitesAnswer = object({ sites: listOf(Site) })
export type SitesAnswer = InferOutput<typeof SitesAnswer>
