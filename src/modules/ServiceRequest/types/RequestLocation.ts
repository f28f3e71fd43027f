import { type InferOutput, number, object, string } from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { maybe } from '@/helpers/answers/maybe'
import { text } from '@/helpers/answers/text'

/** A place at a site. A site may have tens of thousands: only what the app reads is kept. */
export const RequestLocation = object({
  id: string(),
  name: text,
  /** Its own name and those of all that it lies in, from the inside out: "Room 4, Floor 2, House A". */
  title: text,
  /** From 1, a building, to 4, a room. */
  level: maybe(object({ level: number() })),
  parent: maybe(object({ id: string() })),
  assetTypeId: maybe(string()),
})
export type RequestLocation = InferOutput<typeof RequestLocation>

export const LocationsAnswer = listOf(RequestLocation)
