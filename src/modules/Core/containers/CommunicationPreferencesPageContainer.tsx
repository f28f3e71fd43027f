/*
 * Saves the communication preferences without keeping the user waiting: the account page opens at
 * once, and the request runs on behind it. Answers that have not got through are held by the owner
 * of `unsaved`, so they outlast this page and are shown again when it is reopened.
 */
import { useDispatch, useSelector } from 'react-redux'
import { appHistory } from '@/helpers/navigation/appHistory'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { updateCommunicationPreferences } from '../actions/updateCommunicationPreferences'
import { CommunicationPreferencesPage } from '../components/CommunicationPreferencesPage/CommunicationPreferencesPage'
import { pagePaths } from '../config/pagePaths'
import { tellUnsaved } from '../context/tellUnsaved'
import type { CommunicationPreferences } from '../types/UserContext'

interface CommunicationPreferencesPageContainerProps {
  /** Answers that have not got through. */
  unsaved: CommunicationPreferences | undefined
  setUnsaved: (preferences?: CommunicationPreferences) => void
}

export const CommunicationPreferencesPageContainer = ({
  unsaved,
  setUnsaved,
}: CommunicationPreferencesPageContainerProps) => {
  const dispatch = useDispatch<AppDispatch>()
  const saved = useSelector(({ Core }: RootState) => Core.user.communicationPreferences)

  const apply = async (preferences: CommunicationPreferences) => {
    // Stored before leaving and before the request, so that a failure finds the answers already
    // kept.
    setUnsaved(preferences)
    appHistory.push(pagePaths.Account)
    const result = await dispatch(updateCommunicationPreferences(preferences))
    // Cleared only on success. Without any result nothing is told, and the answers stay unsaved.
    if (result?.ok) setUnsaved()
    else if (result) tellUnsaved(result)
  }

  // Unsaved answers win over saved ones, so the user goes on from the latest choice.
  return <CommunicationPreferencesPage preferences={unsaved ?? saved ?? {}} onApply={apply} />
}
