/*
 * Runs the sign-in in two steps behind a single `submit`. The first looks up the address and
 * either goes on to a single sign-on provider or sets `isPasswordAsked`; the second sends the
 * password. The username lives in the store, while password, step, progress and error are local
 * state. Changing the address leads back to the first step.
 */
import { useState } from 'react'
import { useDispatch, useStore } from 'react-redux'
import { LOGIN_STORAGE_KEYS } from '@/helpers/constants/loginStorageKeys'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { getIdentityContext } from '../../actions/getIdentityContext'
import { login } from '../../actions/login'
import { setUsername } from '../../actions/setUsername'
import { isSSOUser } from '../../helpers/singleSignOn/isSSOUser'
import { loginAtProvider } from '../../helpers/singleSignOn/loginAtProvider'

/** "refused": the back end knows no such sign-in. "failed": nobody could say. */
export type LoginError = 'refused' | 'failed'

/**
 * A 401 gives "refused"; a 503, or no status at all, gives "failed".
 */
const errorOf = (status: number | undefined): LoginError =>
  status !== undefined && status < 500 ? 'refused' : 'failed'

interface LoginSettings {
  geoCode: string | undefined
  onLoggedIn: () => void
}

/** First the e-mail address, which decides how its owner signs in; then, for most, the password. */
export const useLogin = ({ geoCode, onLoggedIn }: LoginSettings) => {
  const dispatch = useDispatch<AppDispatch>()
  const { getState } = useStore<RootState>()
  const [password, setPassword] = useState('')
  const [isPasswordAsked, setIsPasswordAsked] = useState(false)
  const [isSubmitting, setIsSubmitting] = useState(false)
  const [error, setError] = useState<LoginError>()

  const changeUsername = (username: string) => {
    dispatch(setUsername(username.trim()))
    setIsPasswordAsked(false)
    setIsSubmitting(false)
    setError(undefined)
  }

  const lookUp = async (username: string) => {
    const { ok, responseStatus, responseData } = await dispatch(getIdentityContext({ username }))
    // The answer may be about an address that has been changed in the meantime.
    if (getState().Core.user.username !== username) return
    if (!ok) return setError(errorOf(responseStatus))
    // An answer without data is treated like an ordinary account: the password is asked for.
    if (!responseData || !isSSOUser(responseData)) return setIsPasswordAsked(true)
    const { tokenUrlV2: tokenUrl } = responseData
    const visit = await dispatch(loginAtProvider({ username, geocode: geoCode, tokenUrl }))
    if (!visit.ok) setError(errorOf(visit.responseStatus))
  }

  const logIn = async (username: string) => {
    const { currentLanguageCode } = getState().Shared.language
    const { ok, responseStatus } = await dispatch(
      login({ geoCode, username, psw: password, scope: 'offline_access', currentLanguageCode }),
    )
    if (!ok) return setError(errorOf(responseStatus))
    // Reached only after a successful login, so a refused address isn't remembered.
    localStorage.setItem(LOGIN_STORAGE_KEYS.USER_EMAIL, username)
    onLoggedIn()
  }

  const submit = async () => {
    // Read from the store at the time of the call, so it is the latest address and not one
    // captured at render.
    const { username } = getState().Core.user
    // Ignores a submit without a username, and a second one from the button or the form while the
    // first is shown as running.
    if (!username || isSubmitting) return
    setIsSubmitting(true)
    setError(undefined)
    await (isPasswordAsked ? logIn(username) : lookUp(username))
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
