import { legalDocTypeNamesToCodeMap as codes } from './legalDocType'
import { type Consent, type ListedDocument, shouldAcknowledge } from './shouldAcknowledge'

interface KnownDocuments {
  documents?: ListedDocument[]
  acknowledgements?: Consent[]
}

/** Which legal documents the user still has to agree to; nobody agrees to an imprint. */
export const checkDocsToAcknowledge = ({ documents, acknowledgements }: KnownDocuments) => ({
  termsOfUseToAcknowledge: shouldAcknowledge(codes.terms_of_use, documents, acknowledgements),
  privacyPolicyToAcknowledge: shouldAcknowledge(codes.privacy_policy, documents, acknowledgements),
  termsOfSaleToAcknowledge: shouldAcknowledge(codes.terms_of_sales, documents, acknowledgements),
})
