/*
 * Picks the id of the legal document to show from the store, and tells whether agreement is to be
 * asked for. Terms of use outside the native app take a path of their own, which never asks.
 */
import { parseLocalDate } from '@/helpers/dates/parseLocalDate'
import { type LegalDocType, legalDocTypeNamesToCodeMap } from '@/helpers/legal/legalDocType'
import type { AcknowledgementFlag, CoreState } from '../../types/CoreState'
import type { Acknowledgement } from '../../types/LegalDocument'

interface DocumentVersion {
  type: LegalDocType
  /** "current" or "acknowledged". */
  version: string
  isNative: boolean
}

const getTime = ({ acknowledgedOn }: Acknowledgement) => parseLocalDate(acknowledgedOn, true)

/**
 * Compares parsed dates because the text would mislead: '2024-5-1' sorts after '2024-10-2' as a
 * string.
 */
const byTime = (a: Acknowledgement, b: Acknowledgement) => Number(getTime(a)) - Number(getTime(b))

/** Which document a page shows, and whether it asks the user to agree to it. */
export const selectDocument = (
  { access, legalDocs, user }: CoreState,
  { type, version, isNative }: DocumentVersion,
) => {
  const code = legalDocTypeNamesToCodeMap[type]
  const isOfType = (document: { type: { value: number } }) => document.type.value === code
  // The last one of its type in the list wins; undefined while there is no list.
  const currentId = legalDocs.list?.findLast(isOfType)?.id

  if (type === 'terms_of_use' && !isNative) {
    // `filter` returns a new array, so sorting leaves the store's own untouched.
    const agreed = user.acknowledgements?.filter(isOfType).sort(byTime).at(-1)
    const id = version === 'acknowledged' ? (agreed?.documentId ?? currentId) : currentId
    return { id, shouldAcknowledge: false }
  }
  const flags: Partial<Record<LegalDocType, AcknowledgementFlag>> = {
    terms_of_use: access.termsOfUseToAcknowledge,
    privacy_policy: access.privacyPolicyToAcknowledge,
  }
  // A pending document takes precedence over the last one in the list.
  const pendingId = version === 'current' && flags[type]
  return { id: pendingId || currentId, shouldAcknowledge: Boolean(pendingId) }
}
