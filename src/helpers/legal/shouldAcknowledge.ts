/** `value` is one of `legalDocTypeNamesToCodeMap`. */
interface Typed {
  type: { value: number }
}

export interface ListedDocument extends Typed {
  id: string
}

export interface Consent extends Typed {
  documentId: string
}

/**
 * Whether a kind of legal document waits for the user's consent. Absent: not known yet.
 * Null: there is no such document. An id: this one waits. False: the user has agreed to it.
 */
export const shouldAcknowledge = (
  type: number,
  documents?: ListedDocument[],
  acknowledgements?: Consent[],
): string | false | null | undefined => {
  if (!documents || !acknowledgements) return undefined
  const document = documents.find(({ type: { value } }) => value === type)
  if (!document) return null
  return acknowledgements.some(({ documentId }) => documentId === document.id) ? false : document.id
}
