import { type InferOutput, object, string } from 'valibot'
import { text } from '@/helpers/answers/text'

/** A file that the back end has, found by its id like a picture. */
export const AttachmentRef = object({ id: string(), fileName: text })
export type AttachmentRef = InferOutput<typeof AttachmentRef>

export interface AttachmentUpload {
  fileName: string
  /** Bare base64. */
  content: string
}
