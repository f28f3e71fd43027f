/*
 * Provides the sample legal documents as descriptions without text, and as contents whose `data`
 * is encoded in different ways. The two are joined by id, so an id changed in one place has to
 * change in the other. The imprint stands apart from `legalDocuments`, hence
 * `createAcknowledgements` yields no consent for it.
 */
import * as texts from './legalTexts'

const describe = (id: string, name: string, value: number) => ({
  id,
  type: { name, value },
  version: '3',
  publishedDate: '2024-02-01T00:00:00Z',
  geolocationCode: 'EU',
  language: { id: '4bba9048-623f-4d2f-aa81-64da7fac16a4', name: 'English (United States)' },
})

export const legalDocuments = [
  describe('terms-of-use', 'Terms of use', 224960000),
  describe('privacy-policy', 'Privacy policy', 224960001),
  describe('terms-of-sale', 'Terms of sale', 224960002),
]

export const imprint = describe('imprint', 'Imprint', 224960003)

/** Those of somebody who has agreed to all of them. */
export const createAcknowledgements = () =>
  legalDocuments.map(({ id, type }) => ({
    documentId: id,
    type: { value: type.value },
    acknowledgedOn: '2024-2-5',
  }))

/**
 * `btoa` rejects characters above 255, so the text becomes UTF-8 bytes first: “é” goes in as the
 * two characters 195 and 169.
 */
const toBase64 = (text: string) =>
  btoa(Array.from(new TextEncoder().encode(text), byte => String.fromCharCode(byte)).join(''))

/**
 * Escapes the markup as well as what lies beyond ASCII, so “é” becomes the entity with number 233.
 */
const toEntities = (html: string) =>
  html.replace(/[<>&"\u0080-\uffff]/g, character => `&#${character.charCodeAt(0)};`)

export const privacyPolicyContent = {
  id: 'privacy-policy',
  mimetype: 'text/plain',
  data: toBase64(texts.privacyPolicy),
}

/** The back end writes its texts in more than one way, and no document says in which. */
export const legalDocumentContents = [
  privacyPolicyContent,
  { id: 'terms-of-use', mimetype: 'text/plain', data: toEntities(texts.termsOfUse) },
  { id: 'terms-of-sale', mimetype: 'text/plain', data: texts.termsOfSale },
  { id: 'imprint', mimetype: 'text/plain', data: toBase64(toEntities(texts.imprint)) },
]
