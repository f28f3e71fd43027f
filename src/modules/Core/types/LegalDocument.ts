export interface LegalDocument {
  id: string
  /** `value` is one of `legalDocTypeNamesToCodeMap`. */
  type: { name?: string; value: number }
  version?: string
  publishedDate?: string
  geolocationCode?: string
  language?: { id: string; name: string }
}

export interface LegalDocumentContent {
  id: string
  mimetype?: string
  data: string
}

export interface Acknowledgement {
  documentId: string
  type: { value: number }
  /** A day, without leading zeros where this app has written it. */
  acknowledgedOn: string
}
