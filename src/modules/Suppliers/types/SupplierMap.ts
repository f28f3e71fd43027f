import { fallback, type InferOutput, number, object } from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { text } from '@/helpers/answers/text'

const SupplierItem = object({
  name: text,
  addressLine1: text,
  addressLine2: text,
  postalCode: text,
  city: text,
  latitude: number(),
  longitude: number(),
  iconUrl: text,
  httpLink: text,
  description: text,
})
export type SupplierItem = InferOutput<typeof SupplierItem>

/** The middle of the map, and what is on it. A site without a map has zeros there. */
export const SupplierMap = object({
  latitude: fallback(number(), 0),
  longitude: fallback(number(), 0),
  suppliers: fallback(listOf(SupplierItem), []),
})
export type SupplierMap = InferOutput<typeof SupplierMap>
