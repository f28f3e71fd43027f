/*
 * Describes a postal address whose parts may each be missing: null or a wrong type reads as
 * undefined.
 */
import { type InferOutput, object, string } from 'valibot'
import { maybe } from '@/helpers/answers/maybe'

export const PostalAddress = object({
  line1: maybe(string()),
  line2: maybe(string()),
  line3: maybe(string()),
  city: maybe(string()),
  postalCode: maybe(string()),
  stateOrProvince: maybe(string()),
  country: maybe(string()),
})

export type PostalAddress = InferOutput<typeof PostalAddress>
