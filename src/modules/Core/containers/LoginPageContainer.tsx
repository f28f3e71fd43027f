import { useCallback, useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { LoadingPage } from '@/components/templates/LoadingPage/LoadingPage'
import { LOGIN_STORAGE_KEYS } from '@/helpers/constants/loginStorageKeys'
import { appHistory } from '@/helpers/navigation/appHistory'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { isLoggedIn } from '@/helpers/tokens/isLoggedIn'
import { setUsername } from '../actions/setUsername'
import { LoginPage } from '../components/LoginPage/LoginPage'
import { useGeography } from '../components/LoginPage/useGeography'
import { useLogin } from '../components/LoginPage/useLogin'
import { getOrigin } from '../helpers/getOrigin'

const LoginPageContainer = () => {
  const dispatch = useDispatch<AppDispatch>()
  const username = useSelector(({ Core }: RootState) => Core.user.username) ?? ''
  const { geoCode } = useGeography()
  const goBack = useCallback(() => appHistory.replace(getOrigin()), [])
  const login = useLogin({ geoCode, onLoggedIn: goBack })
  const isSignedIn = isLoggedIn()

  useEffect(() => {
    if (isLoggedIn()) return goBack()
    const lastUsername = localStorage.getItem(LOGIN_STORAGE_KEYS.USER_EMAIL)
    if (lastUsername) dispatch(setUsername(lastUsername))
    localStorage.setItem(LOGIN_STORAGE_KEYS.RETURN_URL, getOrigin())
  }, [dispatch, goBack])

  return isSignedIn ? <LoadingPage /> : <LoginPage {...login} username={username} />
}

export default LoginPageContainer
