import { useCallback, useEffect, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { useHistoryState } from 'wouter/use-browser-location'
import { LoadingPage } from '@/components/templates/LoadingPage/LoadingPage'
import { LOGIN_STORAGE_KEYS } from '@/helpers/constants/loginStorageKeys'
import { appHistory } from '@/helpers/navigation/appHistory'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { isLoggedIn } from '@/helpers/tokens/isLoggedIn'
import { setUsername } from '../actions/setUsername'
import { LoginPage } from '../components/LoginPage/LoginPage'
import type { LoginState } from '../helpers/createLoginState'
import { getOrigin } from '../helpers/getOrigin'
import { useGeography } from './useGeography'
import { useLogin } from './useLogin'

const LoginPageContainer = () => {
  const dispatch = useDispatch<AppDispatch>()
  const username = useSelector(({ Core }: RootState) => Core.user.username) ?? ''
  const geography = useGeography()
  const goBack = useCallback(() => appHistory.replace(getOrigin()), [])
  const login = useLogin({ findGeoCode: geography.findGeoCode, onLoggedIn: goBack })
  const [wasSignedIn] = useState(isLoggedIn)
  const isSignedIn = useSelector(isLoggedIn)
  const isSignedInElsewhere = isSignedIn && !wasSignedIn && !login.isSubmitting
  const state = useHistoryState<LoginState | null>()

  useEffect(() => {
    if (isLoggedIn()) return goBack()
    const lastUsername = localStorage.getItem(LOGIN_STORAGE_KEYS.USER_EMAIL)
    if (lastUsername) dispatch(setUsername(lastUsername))
    localStorage.setItem(LOGIN_STORAGE_KEYS.RETURN_URL, getOrigin())
  }, [dispatch, goBack])

  useEffect(() => {
    // What another window knows of the user, this one finds on the device when it begins anew.
    if (isSignedInElsewhere) window.location.replace(getOrigin())
  }, [isSignedInElsewhere])

  if (isSignedIn) return <LoadingPage />
  return (
    <LoginPage
      username={username}
      login={login}
      geography={geography}
      notification={state?.notification}
    />
  )
}

export default LoginPageContainer
