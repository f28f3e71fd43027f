/*
 * Describes one image and a bare list of them; the type is inferred from the schema, so both
 * change together.
 */
import { type InferOutput, object, string } from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { maybe } from '@/helpers/answers/maybe'

export const ImagePayload = object({
  id: string(),
  mimeType: maybe(string()),
  /** In Base64. */
  content: maybe(string()),
  fileName: maybe(string()),
})
export type ImagePayload = InferOutput<typeof ImagePayload>

export const Images = listOf(ImagePayload)
