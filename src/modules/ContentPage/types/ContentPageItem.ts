import { type InferOutput, object, string } from 'valibot'
import { maybe } from '@/helpers/answers/maybe'
import { text } from '@/helpers/answers/text'
import { GeoCoordinates } from '@/modules/Core/types/Site'

/** A page that the site has written itself. */
export const ContentPageItem = object({
  id: string(),
  name: text,
  addressLine1: text,
  addressLine2: text,
  addressLine3: text,
  addressCity: text,
  addressPostalCode: text,
  addressState: text,
  addressCountry: text,
  geoCoordinates: maybe(GeoCoordinates),
  /** May have blocks for single languages. */
  markdown: text,
  /** Empty where the site has taken the text off the page. */
  markdownHtml: text,
  contentImageId: text,
  /** A picture of a map. */
  mapImageId: text,
})
export type ContentPageItem = InferOutput<typeof ContentPageItem>
