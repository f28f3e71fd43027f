/*
 * Holds the user until the legal documents that are due have been agreed to, then sends them on to
 * where they were going. The flags in Core.access drive it: they tell which documents are pending,
 * whether that is known yet and whether all is done. The last pending document is loaded and
 * shown, while the consent covers all of them. Guests are sent home, and where documents are
 * missing altogether a page offers to log out.
 */
import { useSelector } from 'react-redux'
import { Redirect } from 'wouter'
import { Loadable } from '@/components/templates/Loadable/Loadable'
import { device } from '@/helpers/device/device'
import { checkIfAcknowledgeAfterLegalDocModification } from '@/helpers/legal/checkIfAcknowledgeAfterLegalDocModification'
import type { LegalDocType } from '@/helpers/legal/legalDocType'
import type { RootState } from '@/helpers/store/types'
import { hasSession } from '@/helpers/tokens/hasSession'
import { LegalDocsPage } from '../components/LegalDocsPage/LegalDocsPage'
import { NoLegalDocs } from '../components/LegalDocsPage/NoLegalDocs'
import { pagePaths } from '../config/pagePaths'
import { getOrigin, getOriginState } from '../helpers/getOrigin'
import type { AcknowledgementFlag, CoreAccess } from '../types/CoreState'
import { type PendingDocument, useConsent } from './useConsent'
import { useLegalDocument } from './useLegalDocument'
import { useLogout } from './useLogout'

/**
 * An id gives a list of one; false, null and undefined give an empty one, so the results can be
 * spread together.
 */
const toPending = (type: LegalDocType, documentId: AcknowledgementFlag): PendingDocument[] =>
  documentId ? [{ type, documentId }] : []

/** The documents that the user agrees to at once: in a browser, never the terms of use. */
const getPendingDocuments = (
  { privacyPolicyToAcknowledge, termsOfUseToAcknowledge }: CoreAccess,
  isNative: boolean,
) => [
  ...toPending('privacy_policy', privacyPolicyToAcknowledge),
  ...toPending('terms_of_use', isNative && termsOfUseToAcknowledge),
]

const LegalDocsPageContainer = () => {
  const isWithUser = useSelector(hasSession)
  const access = useSelector(({ Core }: RootState) => Core.access)
  const acknowledgements = useSelector(({ Core }: RootState) => Core.user.acknowledgements)
  const { termsOfUseToAcknowledge: terms, privacyPolicyToAcknowledge: privacyPolicy } = access
  // False says that nothing is left to agree to, while null or undefined says that it is not
  // known; hence the strict comparison. In a browser the terms do not count: a policy of false is
  // enough there, even with terms of null.
  const isDone = privacyPolicy === false && (terms === false || !device.isNative)

  // That there are none may have changed since it was kept.
  const isUnknown = isWithUser && (terms == null || privacyPolicy == null)

  const documents = getPendingDocuments(access, device.isNative)
  // The terms come last in the list, so a phone with both pending shows the terms and a browser
  // the policy. With nothing pending this is undefined.
  const shown = documents.at(-1)
  const document = useLegalDocument({
    id: shown?.documentId,
    isUnknown,
    isInTheWay: true,
  })
  // Takes the whole list, not just the document shown, so a single click agrees to everything
  // pending.
  const consent = useConsent(documents)
  const logout = useLogout()

  // The order matters from here on: without a user the flags mean nothing, and a user who is done
  // must leave before a flag that is still null can lead to the page for missing documents.
  if (!isWithUser) return <Redirect to={pagePaths.Home} replace />
  if (isDone) return <Redirect to={getOrigin()} state={getOriginState()} replace />
  // Both are needed: an unknown flag alone may just mean that the list is still on its way.
  if (isUnknown && document.isAbsent) {
    return <NoLegalDocs {...logout} />
  }
  // Most users have nothing to agree to, and see no page before that is known.
  return (
    <Loadable {...document} data={isUnknown ? undefined : shown}>
      {({ type }) => (
        <LegalDocsPage
          type={type}
          document={document}
          hasChanged={checkIfAcknowledgeAfterLegalDocModification(acknowledgements, type)}
          consent={consent}
          logout={logout}
        />
      )}
    </Loadable>
  )
}

export default LegalDocsPageContainer
