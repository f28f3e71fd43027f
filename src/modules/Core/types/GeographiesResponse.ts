import { type InferOutput, object, string } from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { maybe } from '@/helpers/answers/maybe'
import { Geography } from '@/helpers/store/sharedReducer'

export const GeographiesResponse = object({
  /** What the back end takes for the user's geography. */
  geolocationCode: maybe(string()),
  geolocations: listOf(Geography),
})
export type GeographiesResponse = InferOutput<typeof GeographiesResponse>
