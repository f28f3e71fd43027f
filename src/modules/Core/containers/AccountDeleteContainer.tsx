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
    const { ok, responseStatus } = await dispatch(deleteAccount())
    // Any other good answer means that the account will be deleted later.
    if (responseStatus === 200) await leave()
    else if (ok) appHistory.replace(pagePaths.AccountDeletionSuccess)
    else appHistory.push(pagePaths.AccountDeletionFailure)
  }
  return <AccountDelete deleteAccount={deleteIt} />
}
