import { useDispatch } from 'react-redux'
import { appHistory } from '@/helpers/navigation/appHistory'
import type { AppDispatch } from '@/helpers/store/types'
import { changePassword } from '../actions/changePassword'
import { AccountPasswordChange } from '../components/AccountPasswordChange/AccountPasswordChange'
import { getChangePasswordConfiguration } from '../config/getChangePasswordConfiguration'
import { pagePaths } from '../config/pagePaths'

export const AccountPasswordChangeContainer = () => {
  const dispatch = useDispatch<AppDispatch>()
  const { currentPassword: isOldPasswordAsked } = getChangePasswordConfiguration()

  const change = async (password: string, oldPassword: string) => {
    const { ok, responseData } = await dispatch(
      changePassword({ password, old_password: isOldPasswordAsked ? oldPassword : undefined }),
    )
    if (!ok && responseData?.Detail === 'Old Password is not valid') return false
    if (ok) appHistory.replace(pagePaths.AccountPasswordChangeSuccess)
    else appHistory.push(pagePaths.AccountPasswordChangeFailure)
    return true
  }

  return <AccountPasswordChange isOldPasswordAsked={isOldPasswordAsked} changePassword={change} />
}
