/*
 * Keeps the legal documents and the user's acknowledgements, and derives from both the flags in
 * `access`. Here a change to either input goes through `withFlags`, so the flags can't lag behind;
 * the text of a single document affects neither and skips that step.
 */
import { checkDocsToAcknowledge } from '@/helpers/legal/checkDocsToAcknowledge'
import type { CoreAction } from '../types/CoreAction'
import type { CoreState } from '../types/CoreState'
import type { Acknowledgement } from '../types/LegalDocument'

/**
 * Reads both lists from `state`, so the caller has to put the new one in first. Either may still
 * be undefined. Other fields of `access` are kept.
 */
const withFlags = (state: CoreState): CoreState => {
  const { legalDocs, user } = state
  const flags = checkDocsToAcknowledge({
    documents: legalDocs.list,
    acknowledgements: user.acknowledgements,
  })
  return { ...state, access: { ...state.access, ...flags } }
}

const withAcknowledgements = (state: CoreState, acknowledgements: Acknowledgement[]) =>
  withFlags({ ...state, user: { ...state.user, acknowledgements } })

/** The documents of the geography, and which of them the user has yet to acknowledge. */
export const legalDocumentsReducer = (state: CoreState, action: CoreAction): CoreState => {
  const { legalDocs } = state
  switch (action.type) {
    case 'ALL_LEGAL_DOCUMENTS_RETURNED': {
      const { documents: list, fetchedAt } = action
      return withFlags({ ...state, legalDocs: { ...legalDocs, list, fetchedAt } })
    }
    case 'ONE_LEGAL_DOCUMENT_RETURNED': {
      // Texts are kept by id, so a second answer for the same document replaces the first and
      // leaves the others.
      const detailed = { ...legalDocs.detailed, [action.id]: action.data }
      return { ...state, legalDocs: { ...legalDocs, detailed } }
    }
    case 'ACKNOWLEDGMENTS_RETURNED':
      return withAcknowledgements(state, action.acknowledgements)
    case 'ACKNOWLEDGMENT_ACCEPTED': {
      const { documentId, documentTypeCode: value, acknowledgedOn } = action
      const { acknowledgements = [] } = state.user
      // Returning the same state object means no duplicate entry and no needless change for
      // whoever compares by reference.
      if (acknowledgements.some(known => known.documentId === documentId)) return state
      return withAcknowledgements(state, [
        ...acknowledgements,
        { documentId, type: { value }, acknowledgedOn },
      ])
    }
    default:
      return state
  }
}
