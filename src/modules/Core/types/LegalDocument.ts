/*
 * Describes three answers about legal documents: the list of them, the text of one, and the user's
 * acknowledgements. Lists come wrapped in an object under their own key, while a text comes bare
 * with its document's id.
 */
import { fallback, type InferOutput, number, object, string } from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { text } from '@/helpers/answers/text'

const LegalDocument = object({
  id: string(),
  /** `value` is one of `legalDocTypeNamesToCodeMap`. */
  type: object({ value: number() }),
})
export type LegalDocument = InferOutput<typeof LegalDocument>

export const LegalDocumentsAnswer = object({ documents: listOf(LegalDocument) })
export type LegalDocumentsAnswer = InferOutput<typeof LegalDocumentsAnswer>

export const LegalDocumentContent = object({
  id: string(),
  data: string(),
})
export type LegalDocumentContent = InferOutput<typeof LegalDocumentContent>

/**
 * Tied to a document by `documentId`. A missing or malformed type becomes 0 instead of failing the
 * entry, whereas a legal document without a numeric type does not pass.
 */
const Acknowledgement = object({
  documentId: string(),
  type: fallback(object({ value: number() }), { value: 0 }),
  /** A day, without leading zeros where this app has written it. */
  acknowledgedOn: text,
})
export type Acknowledgement = InferOutput<typeof Acknowledgement>

export const AcknowledgementsAnswer = object({ acknowledgements: listOf(Acknowledgement) })
export type AcknowledgementsAnswer = InferOutput<typeof AcknowledgementsAnswer>
