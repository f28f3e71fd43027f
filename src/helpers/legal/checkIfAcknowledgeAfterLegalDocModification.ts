import { legalDocTypeNamesToCodeMap } from './legalDocType'
import type { Consent } from './shouldAcknowledge'

/** Whether the user agreed to an earlier document, so that the page has to say that it changed. */
export const checkIfAcknowledgeAfterLegalDocModification = (
  acknowledgements: Consent[] | undefined,
  name: string,
) => {
  if (name !== 'terms_of_use' && name !== 'privacy_policy') return false
  const code = legalDocTypeNamesToCodeMap[name]
  return !!acknowledgements?.some(({ type }) => type.value === code)
}
