import { useDispatch } from 'react-redux'
import { tellFailure } from '@/components/molecules/Toast/tellFailure'
import { appHistory } from '@/helpers/navigation/appHistory'
import type { AppDispatch } from '@/helpers/store/types'
import { deleteAccount } from '../actions/deleteAccount'
import { AccountDelete } from '../components/AccountDelete/AccountDelete'
import { pagePaths } from '../config/pagePaths'
import { useLogout } from './useLogout'

export const AccountDeleteContainer = () => {
  const dispatch = useDispatch<AppDispatch>()
  const { leave } = useLogout()

  const deleteIt = async () => {
    const { pathname } = appHistory.location
    const { responseStatus, mayHaveArrived } = await dispatch(deleteAccount())
    const isRequested = responseStatus === 202 || responseStatus === 204
    if (responseStatus === 200) await leave()
    else if (isRequested) appHistory.replace(pagePaths.AccountDeletionSuccess)
    else if (appHistory.location.pathname !== pathname) {
      tellFailure({ mayHaveArrived, isRepeatable: true })
    } else appHistory.push(pagePaths.AccountDeletionFailure, { mayHaveArrived })
  }
  return <AccountDelete deleteAccount={deleteIt} />
}
