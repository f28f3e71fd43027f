/*
 * Runs the sign-in form. `submit` makes sure of a geography, then either looks up the username or,
 * once the password is asked for, logs in with it. The lookup leads on to the password or to the
 * user's own provider, and a login answered with 400 may go on to move an old account. The
 * username lives in the store, the password and the state of the form in this hook, and failures
 * are shown through `error`.
 */
import { useState } from 'react'
import { useDispatch, useStore } from 'react-redux'
import { appHistory } from '@/helpers/navigation/appHistory'
import { settings } from '@/helpers/settings/settings'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { getIdentityContext } from '../actions/getIdentityContext'
import { loginWithPassword } from '../actions/loginWithPassword'
import { moveOldAccount } from '../actions/moveOldAccount'
import { setUsername } from '../actions/setUsername'
import { MIGRATION_STATUS } from '../config/migrationStatus'
import { pagePaths } from '../config/pagePaths'
import { REDIRECTED_FROM } from '../config/redirectedFrom'
import { getLoginError, type LoginError } from '../helpers/getLoginError'
import { isSSOUser } from '../helpers/singleSignOn/isSSOUser'
import { loginAtProvider } from '../helpers/singleSignOn/loginAtProvider'

interface LoginSettings {
  findGeoCode: () => Promise<string | undefined>
  onLoggedIn: () => Promise<void>
}

/**
 * The setting is a text, so just the exact word 'true' switches this on.
 */
const isUserMigrationFromOldZarnsEnabled = () => settings.ENABLE_OLD_ZARN_USER_MIGRATION === 'true'

/** First the e-mail address, which decides how its owner signs in; then, for most, the password. */
export const useLogin = ({ findGeoCode, onLoggedIn }: LoginSettings) => {
  const dispatch = useDispatch<AppDispatch>()
  const { getState } = useStore<RootState>()
  const [password, setPassword] = useState('')
  const [isPasswordAsked, setIsPasswordAsked] = useState(false)
  const [isSubmitting, setIsSubmitting] = useState(false)
  const [error, setError] = useState<LoginError>()

  // Another username takes the form back to its first step, since its owner may sign in
  // differently. A lookup still under way for the old one no longer blocks `submit`, and `lookUp`
  // drops its answer.
  const changeUsername = (username: string) => {
    dispatch(setUsername(username.trim()))
    setIsPasswordAsked(false)
    setIsSubmitting(false)
    setError(undefined)
  }

  const lookUp = async (username: string, geocode: string) => {
    const { ok, responseStatus, responseData } = await dispatch(getIdentityContext({ username }))
    // The answer may be about an address that has been changed in the meantime.
    if (getState().Core.user.username !== username) return
    if (!ok) return setError(responseStatus === 404 ? 'refused' : getLoginError(responseStatus))
    // Without data, or for a user who has no single sign-on, the password comes next. The form
    // then waits for a second `submit`.
    if (!responseData || !isSSOUser(responseData)) return setIsPasswordAsked(true)
    const { tokenUrlV2: tokenUrl } = responseData
    const visit = await dispatch(loginAtProvider({ username, geocode, tokenUrl }))
    if (!visit.ok) setError('failed')
  }

  // Ends in one of four ways: a weak password leads to the page for changing it, no status at all
  // means 'failed', another unexpected status means 'refused', and a moved account is logged in at
  // once with the same password.
  const moveAccount = async (email: string) => {
    const status = await dispatch(moveOldAccount({ email, password }))
    if (status === MIGRATION_STATUS.PASSWORD_WEAK) return appHistory.push(pagePaths.PasswordChange)
    if (status !== MIGRATION_STATUS.USER_MIGRATED) return setError(status ? 'refused' : 'failed')
    const { ok, responseStatus } = await dispatch(loginWithPassword(email, password))
    if (!ok) return setError(getLoginError(responseStatus))
    appHistory.replace(`${pagePaths.Validation}?redirectedFrom=${REDIRECTED_FROM.LOGIN}`)
  }

  const logIn = async (username: string) => {
    const { ok, responseStatus } = await dispatch(loginWithPassword(username, password))
    if (ok) return onLoggedIn()
    // A 401, for example, skips this and goes straight to `getLoginError`; so does a 400 while the
    // setting is off.
    if (responseStatus === 400 && isUserMigrationFromOldZarnsEnabled()) return moveAccount(username)
    setError(getLoginError(responseStatus))
  }

  const submit = async () => {
    // Read from the store at the moment of the call, so that it is the latest username and not
    // that of an earlier render.
    const { username } = getState().Core.user
    if (!username || isSubmitting) return
    setIsSubmitting(true)
    setError(undefined)
    // Both steps depend on the geography, so without a code neither starts.
    const geoCode = await findGeoCode()
    if (!geoCode) setError('failed')
    else await (isPasswordAsked ? logIn(username) : lookUp(username, geoCode))
    setIsSubmitting(false)
  }

  return {
    password,
    isPasswordAsked,
    isSubmitting,
    error,
    changeUsername,
    setPassword,
    submit,
    dismissError: () => setError(undefined),
  }
}
