/*
 * Deletes the account and takes the user to the page that fits the answer. A 200 means that it is
 * gone, so local traces are wiped and the user is logged out; 202 and 204 lead to the success page
 * with the sign-in kept. Anything else counts as a failure, told on its own page or, to those who
 * have moved on, in a toast.
 */
import { useDispatch } from 'react-redux'
import { tellFailure } from '@/components/molecules/Toast/tellFailure'
import { LOGIN_STORAGE_KEYS } from '@/helpers/constants/loginStorageKeys'
import { appHistory } from '@/helpers/navigation/appHistory'
import { personalStorage } from '@/helpers/persistence/personalStorage'
import type { AppDispatch } from '@/helpers/store/types'
import { deleteAccount } from '../actions/deleteAccount'
import { getUserContext } from '../api/getUserContext'
import { AccountDelete } from '../components/AccountDelete/AccountDelete'
import { pagePaths } from '../config/pagePaths'
import { useLogout } from './useLogout'

/** An account that is gone leaves nothing of its owner, not even what outlives a logout. */
const forgetOwner = () => {
  personalStorage.clear()
  localStorage.removeItem(LOGIN_STORAGE_KEYS.USER_EMAIL)
}

export const AccountDeleteContainer = () => {
  const dispatch = useDispatch<AppDispatch>()
  const { leave } = useLogout()

  const deleteIt = async () => {
    // Noted before the wait, to tell afterwards whether the user is still on this page.
    const { pathname } = appHistory.location
    const { responseStatus, mayHaveArrived } = await dispatch(deleteAccount())
    if (responseStatus === 200) {
      forgetOwner()
      return leave()
    }
    if (responseStatus === 202 || responseStatus === 204) {
      // Replaces the form in the history, so going back does not return to it.
      return appHistory.replace(pagePaths.AccountDeletionSuccess, { isOutcome: true })
    }
    // Where only the answer was lost, this read ends the sign-in.
    if (mayHaveArrived) await dispatch(getUserContext())
    if (appHistory.location.pathname !== pathname) {
      return tellFailure({ mayHaveArrived, isRepeatable: true })
    }
    // Pushes, unlike the success above, so that going back leads to the form for another attempt.
    appHistory.push(pagePaths.AccountDeletionFailure, { isOutcome: true, mayHaveArrived })
  }
  return <AccountDelete deleteAccount={deleteIt} />
}
