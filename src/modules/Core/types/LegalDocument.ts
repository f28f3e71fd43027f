import { fallback, type InferOutput, number, object, string } from 'valibot'
import { maybe } from '@/helpers/answers/maybe'
import { text } from '@/helpers/answers/text'

export const LegalDocument = object({
  id: string(),
  /** `value` is one of `legalDocTypeNamesToCodeMap`. */
  type: object({ name: maybe(string()), value: number() }),
  version: maybe(string()),
  publishedDate: maybe(string()),
  geolocationCode: maybe(string()),
})
export type LegalDocument = InferOutput<typeof LegalDocument>

export const LegalDocumentContent = object({
  id: string(),
  mimetype: maybe(string()),
  data: string(),
})
export type LegalDocumentContent = InferOutput<typeof LegalDocumentContent>

export const Acknowledgement = object({
  documentId: string(),
  type: fallback(object({ value: number() }), { value: 0 }),
  /** A day, without leading zeros where this app has written it. */
  acknowledgedOn: text,
})
export type Acknowledgement = InferOutput<typeof Acknowledgement>
