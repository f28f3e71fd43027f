/*
 * Checks when the terms wait for consent. The first document of a type counts, so consent to
 * "terms 1" still leaves "terms 2" waiting.
 */
import { expect, test } from 'vitest'
import { checkDocsToAcknowledge } from './checkDocsToAcknowledge'
import { legalDocTypeNamesToCodeMap as codes } from './legalDocType'

const consentTo = (documentId: string) => ({ documentId, type: { value: codes.terms_of_use } })
const documents = [
  { id: 'terms 2', type: { value: codes.terms_of_use } },
  { id: 'terms 1', type: { value: codes.terms_of_use } },
]

test.each([
  ['the consents are not known yet', undefined, undefined],
  ['nobody has agreed', [], 'terms 2'],
  ['the user agreed to the older one', [consentTo('terms 1')], 'terms 2'],
  ['the user agreed to the first one', [consentTo('terms 2')], false],
])('the terms wait for the user when %s', (_, acknowledgements, expected) => {
  const state = checkDocsToAcknowledge({ documents, acknowledgements })
  expect(state.termsOfUseToAcknowledge).toBe(expected)
  // No privacy policy is listed, which gives null. Without consents `&&` gives undefined, while an
  // empty list is truthy and leads to null.
  expect(state.privacyPolicyToAcknowledge).toBe(acknowledgements && null)
})
