/*
 * Shows a single legal document in the version that the address asks for, and lets the user agree
 * to it where that is due. The store decides which document that is; its id then drives both the
 * loading of the text and the consent. After a successful consent the user returns to the page
 * they came from.
 */
import { shallowEqual, useSelector } from 'react-redux'
import { device } from '@/helpers/device/device'
import { APP_ERRORS } from '@/helpers/errors/appErrors'
import { checkIfAcknowledgeAfterLegalDocModification } from '@/helpers/legal/checkIfAcknowledgeAfterLegalDocModification'
import type { LegalDocType } from '@/helpers/legal/legalDocType'
import { appHistory } from '@/helpers/navigation/appHistory'
import type { RootState } from '@/helpers/store/types'
import { LegalDocPage } from '../components/LegalDocPage/LegalDocPage'
import { selectDocument } from '../components/LegalDocPage/selectDocument'
import { GenericErrorPage } from '../context/GenericErrorPage'
import { getOrigin, getOriginState } from '../helpers/getOrigin'
import { useConsent } from './useConsent'
import { useLegalDocument } from './useLegalDocument'
import { useLogout } from './useLogout'

interface LegalDocPageContainerProps {
  type: LegalDocType
  /** "current" or "acknowledged". */
  version: string
}

export const LegalDocPageContainer = ({ type, version }: LegalDocPageContainerProps) => {
  const { isNative } = device
  // Compared field by field, so a new object with the same id and flag causes no render.
  const { id, shouldAcknowledge } = useSelector(
    ({ Core }: RootState) => selectDocument(Core, { type, version, isNative }),
    shallowEqual,
  )
  const acknowledgements = useSelector(({ Core }: RootState) => Core.user.acknowledgements)
  // An undefined id means that the store cannot name the document yet, which is told apart from a
  // document known by its id.
  const document = useLegalDocument({
    id,
    isUnknown: id === undefined,
    isInTheWay: shouldAcknowledge,
  })
  // Without an id there is nothing to agree to, and the list stays empty.
  const consent = useConsent(id === undefined ? [] : [{ documentId: id, type }])

  const logout = useLogout()

  const acknowledge = async () => {
    // A failed consent resolves to something falsy and keeps the user here, where the consent's
    // state can be shown. Replacing the entry keeps the back button from returning to a document
    // already dealt with.
    if (await consent.agree()) appHistory.replace(getOrigin(), getOriginState())
  }

  // Stands below all hooks, because React needs them to run in the same order at each render.
  if (document.isAbsent) return <GenericErrorPage errors={[APP_ERRORS.NOT_FOUND]} />
  return (
    <LegalDocPage
      type={type}
      document={document}
      hasChanged={
        shouldAcknowledge && checkIfAcknowledgeAfterLegalDocModification(acknowledgements, type)
      }
      consent={consent}
      logout={logout}
      shouldAcknowledge={shouldAcknowledge}
      onAcknowledge={acknowledge}
    />
  )
}
