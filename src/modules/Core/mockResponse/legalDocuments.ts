import { type LegalDocType, legalDocTypeNamesToCodeMap } from '@/helpers/legal/legalDocType'
import type { LegalDocument, LegalDocumentContent } from '../types/LegalDocument'
import * as texts from './legalTexts'

const describe = (id: string, name: string, type: LegalDocType): LegalDocument => ({
  id,
  type: { name, value: legalDocTypeNamesToCodeMap[type] },
  version: '3',
  publishedDate: '2024-02-01T00:00:00Z',
  geolocationCode: 'EU',
})

export const legalDocuments = [
  describe('terms-of-use', 'Terms of use', 'terms_of_use'),
  describe('privacy-policy', 'Privacy policy', 'privacy_policy'),
  describe('terms-of-sale', 'Terms of sale', 'terms_of_sales'),
]

export const imprint = describe('imprint', 'Imprint', 'imprint')

const toBase64 = (text: string) =>
  btoa(Array.from(new TextEncoder().encode(text), byte => String.fromCharCode(byte)).join(''))

const toEntities = (html: string) =>
  html.replace(/[<>&"\u0080-\uffff]/g, character => `&#${character.charCodeAt(0)};`)

export const privacyPolicyContent: LegalDocumentContent = {
  id: 'privacy-policy',
  mimetype: 'text/plain',
  data: toBase64(texts.privacyPolicy),
}

/** The back end writes its texts in more than one way, and no document says in which. */
export const legalDocumentContents: LegalDocumentContent[] = [
  privacyPolicyContent,
  { id: 'terms-of-use', mimetype: 'text/plain', data: toEntities(texts.termsOfUse) },
  { id: 'terms-of-sale', mimetype: 'text/plain', data: texts.termsOfSale },
  { id: 'imprint', mimetype: 'text/plain', data: toBase64(toEntities(texts.imprint)) },
]
