import type { LegalDocType } from '@/helpers/legal/legalDocType'
import type { PendingDocument } from '../../containers/useConsent'
import type { AcknowledgementFlag, CoreAccess } from '../../types/CoreState'

const toPending = (type: LegalDocType, documentId: AcknowledgementFlag): PendingDocument[] =>
  documentId ? [{ type, documentId }] : []

/** The documents that the user agrees to at once: in a browser, never the terms of use. */
export const getPendingDocuments = (
  { privacyPolicyToAcknowledge, termsOfUseToAcknowledge }: CoreAccess,
  isNative: boolean,
) => [
  ...toPending('privacy_policy', privacyPolicyToAcknowledge),
  ...toPending('terms_of_use', isNative && termsOfUseToAcknowledge),
]
