import { useCallback, useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { useHistoryState } from 'wouter/use-browser-location'
import { LoadingPage } from '@/components/templates/LoadingPage/LoadingPage'
import { LOGIN_STORAGE_KEYS } from '@/helpers/constants/loginStorageKeys'
import { appHistory } from '@/helpers/navigation/appHistory'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { isLoggedIn } from '@/helpers/tokens/isLoggedIn'
import { getLegalDocuments } from '../actions/getLegalDocuments'
import { setUsername } from '../actions/setUsername'
import { homePage } from '../components/App/pages'
import { LoginPage } from '../components/LoginPage/LoginPage'
import { pagePaths } from '../config/pagePaths'
import type { LoginState } from '../helpers/createLoginState'
import { getOrigin } from '../helpers/getOrigin'
import { useGeography } from './useGeography'
import { useLogin } from './useLogin'

const LoginPageContainer = () => {
  const dispatch = useDispatch<AppDispatch>()
  const username = useSelector(({ Core }: RootState) => Core.user.username) ?? ''
  const geography = useGeography()
  const goBack = useCallback(() => appHistory.replace(getOrigin()), [])
  const goOn = async () => {
    // The form stays until all is there that decides about the next page.
    await Promise.allSettled([homePage.load(), dispatch(getLegalDocuments())])
    goBack()
  }
  const login = useLogin({ findGeoCode: geography.findGeoCode, onLoggedIn: goOn })
  const isSignedIn = useSelector(isLoggedIn)
  const hasBeenSignedIn = isSignedIn && !login.isSubmitting
  const state = useHistoryState<LoginState | null>()

  useEffect(() => {
    if (isLoggedIn()) return goBack()
    const lastUsername = localStorage.getItem(LOGIN_STORAGE_KEYS.USER_EMAIL)
    if (lastUsername) dispatch(setUsername(lastUsername))
    localStorage.setItem(LOGIN_STORAGE_KEYS.RETURN_URL, getOrigin())
  }, [dispatch, goBack])

  useEffect(() => {
    // A login on this page leads away from it, so this one was in another window. A new start reads
    // what that window has stored of the user.
    const isHere = appHistory.location.pathname === pagePaths.Login
    if (hasBeenSignedIn && isHere) window.location.replace(getOrigin())
  }, [hasBeenSignedIn])

  if (hasBeenSignedIn) return <LoadingPage />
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
