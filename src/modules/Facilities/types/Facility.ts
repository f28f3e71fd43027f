import { boolean, fallback, type InferOutput, object, string } from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { maybe } from '@/helpers/answers/maybe'
import { plainText } from '@/helpers/answers/plainText'
import { text } from '@/helpers/answers/text'
import { webAddress } from '@/helpers/answers/webAddress'

const OpeningHoursEntry = object({
  /** English names; without any it is every day. */
  day: fallback(listOf(string()), []),
  /** Such as "08:30". */
  openTime: text,
  closeTime: text,
  /** Counts only without an `openTime`. */
  isOpenAllDay: fallback(boolean(), false),
})
export type OpeningHoursEntry = InferOutput<typeof OpeningHoursEntry>

/** A list may leave out what the details tell: what is missing stays as it was known. */
export const Facility = object({
  id: string(),
  title: plainText,
  description: maybe(string()),
  email: maybe(string()),
  phone: maybe(string()),
  /** The offering's own page. */
  externalUrl: webAddress,
  /** Ids of images; the first one is the facility's picture. */
  images: maybe(listOf(string())),
  openingHours: maybe(listOf(OpeningHoursEntry)),
  /** Only the name says what it is: `getFacilityType` knows the names. */
  facilityType: maybe(object({ name: string() })),
  menuNote: maybe(plainText),
})
export type Facility = InferOutput<typeof Facility>

export const FacilitiesAnswer = object({ facilities: listOf(Facility) })
export type FacilitiesAnswer = InferOutput<typeof FacilitiesAnswer>
