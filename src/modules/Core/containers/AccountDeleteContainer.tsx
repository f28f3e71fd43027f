import { useDispatch } from 'react-redux'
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
    const { responseStatus, mayHaveArrived } = await dispatch(deleteAccount())
    const isRequested = responseStatus === 202 || responseStatus === 204
    if (responseStatus === 200) await leave()
    else if (isRequested) appHistory.replace(pagePaths.AccountDeletionSuccess)
    else appHistory.push(pagePaths.AccountDeletionFailure, { mayHaveArrived })
  }
  return <AccountDelete deleteAccount={deleteIt} />
}
