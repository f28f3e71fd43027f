/*
 * Takes the old account left in `userMigration`, asks its owner for a new password, and moves the
 * account with it. After the move it logs in with the new password and goes on to the validation
 * page, or to the login page with an error if that login fails. Without an old account it
 * redirects to the login at once.
 */
import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { Redirect } from 'wouter'
import { NotificationLook } from '@/components/molecules/Notification/Notification'
import { LOGIN_STORAGE_KEYS } from '@/helpers/constants/loginStorageKeys'
import { getFailureText } from '@/helpers/errors/getFailureText'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { storeText } from '@/helpers/persistence/storeText'
import type { AppDispatch } from '@/helpers/store/types'
import { loginWithPassword } from '../actions/loginWithPassword'
import { moveOldAccount } from '../actions/moveOldAccount'
import { PasswordChange } from '../components/PasswordChange/PasswordChange'
import { MIGRATION_STATUS } from '../config/migrationStatus'
import { pagePaths } from '../config/pagePaths'
import { REDIRECTED_FROM } from '../config/redirectedFrom'
import { withLang } from '../context/withLang'
import { createLoginState } from '../helpers/createLoginState'
import { userMigration } from '../helpers/userMigration'

const { PASSWORD_CHANGE } = REDIRECTED_FROM

/** Ends the move of an old account whose password is too weak. */
const PasswordChangeContainer = ({ label }: LangProps<'Core'>) => {
  // The account is read once, on the first render, and kept in state, so later renders still have
  // it when `userMigration` has been emptied.
  const dispatch = useDispatch<AppDispatch>()
  // The login at the end forgets it.
  const [account] = useState(() => userMigration.current)
  if (!account) return <Redirect to={pagePaths.Login} state={createLoginState()} replace />

  const { email, oldPassword, firstName, lastName } = account
  // Resolves to `failed` or `weak` when the form has to stay open, and to nothing once it has
  // navigated away.
  const changePassword = async (newPassword: string) => {
    const status = await dispatch(moveOldAccount({ email, password: oldPassword, newPassword }))
    // No status means that the move gave no usable answer, so no login is tried.
    if (!status) return 'failed'
    if (status === MIGRATION_STATUS.PASSWORD_WEAK) return 'weak'
    // Any other refusal means that an earlier attempt has worked, and its answer got lost.
    const { ok } = await dispatch(loginWithPassword(email, newPassword))
    // Stored whatever the login has answered, so the address is also there when the user is sent
    // to the login page.
    storeText(localStorage, LOGIN_STORAGE_KEYS.USER_EMAIL, email)
    const notification = { look: NotificationLook.ERROR, children: label(getFailureText()) }
    // Both ways replace the history entry, so that going back does not return to a form whose
    // account has been dealt with.
    if (ok) appHistory.replace(`${pagePaths.Validation}?redirectedFrom=${PASSWORD_CHANGE}`)
    else appHistory.replace(pagePaths.Login, createLoginState(notification))
  }

  return (
    <PasswordChange userFullName={`${firstName} ${lastName}`} changePassword={changePassword} />
  )
}

export default withLang()(PasswordChangeContainer)
