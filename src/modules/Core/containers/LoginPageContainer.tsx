/*
 * Puts the login page together from the username, the region and the login itself, and decides
 * where the user goes afterwards. A user who is already signed in is sent on at once. Otherwise
 * the target is kept in the session storage, and getNextPage reads it after a login here as well
 * as after one in another window. Before leaving, the next page's code and the legal documents are
 * loaded, for a limited time.
 */
import { useEffect, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { useHistoryState } from 'wouter/use-browser-location'
import { onDemandNavBar } from '@/components/organisms/NavigationBar/onDemandNavBar'
import { LoadingPage } from '@/components/templates/LoadingPage/LoadingPage'
import { LOGIN_STORAGE_KEYS } from '@/helpers/constants/loginStorageKeys'
import { appHistory } from '@/helpers/navigation/appHistory'
import { storeText } from '@/helpers/persistence/storeText'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { withTimeLimit } from '@/helpers/timers/withTimeLimit'
import { hasSession } from '@/helpers/tokens/hasSession'
import { session } from '@/helpers/tokens/session'
import { sessionEnd } from '@/helpers/tokens/sessionEnd'
import { getLegalDocuments } from '../actions/getLegalDocuments'
import { setUsername } from '../actions/setUsername'
import { homePage } from '../components/App/pages'
import { LoginPage } from '../components/LoginPage/LoginPage'
import { pagePaths } from '../config/pagePaths'
import type { LoginState } from '../helpers/createLoginState'
import { getOrigin } from '../helpers/getOrigin'
import { leftPage } from '../helpers/leftPage'
import { useGeography } from './useGeography'
import { useLogin } from './useLogin'

const { ACTIVE_SITE, RETURN_URL, USER_EMAIL } = LOGIN_STORAGE_KEYS

/** Once somebody has signed in, who may have no use for the page that led here. */
const getNextPage = () => sessionStorage.getItem(RETURN_URL) ?? getOrigin()

/** After a login in another window: a new start reads what that one has stored of the user. */
const followLogin = ({ key, newValue }: StorageEvent) => {
  // Storage events come from other windows, for any key. A null value means that the entry was
  // removed, which is no login.
  if (key !== ACTIVE_SITE || newValue === null) return
  // Has to come before the reload, which ends everything that runs in this window.
  leftPage.closeTo(session.getOwner())
  window.location.replace(getNextPage())
}

const LoginPageContainer = () => {
  const dispatch = useDispatch<AppDispatch>()
  const username = useSelector(({ Core }: RootState) => Core.user.username) ?? ''
  const geography = useGeography()
  // Runs after a successful login. If the user has moved to /notifications in the meantime, the
  // path is no longer that of the login and nothing is replaced.
  const goOn = async () => {
    // The form stays until all is there that decides about the next page.
    await withTimeLimit(
      3,
      Promise.all([homePage.load(), onDemandNavBar.load(), dispatch(getLegalDocuments())]),
    )
    // Whoever has taken a link of the title bar meanwhile is on the way there.
    if (appHistory.location.pathname === pagePaths.Login) appHistory.replace(getNextPage())
  }
  const login = useLogin({ findGeoCode: geography.findGeoCode, onLoggedIn: goOn })
  // Kept as it was at the first render. Were it read anew, a login on this page would swap the
  // form for the loading page and start the redirect of the effect before goOn has finished
  // waiting.
  const [isSignedIn] = useState(hasSession)
  // Held in state like the sign-in above, so the reason for being here stays the same while the
  // form is in use.
  const [hasSessionEnded] = useState(sessionEnd.isByItself)
  const [isDeleted] = useState(sessionEnd.isByDeletion)
  // The state is null when the page was opened directly, without a notification from elsewhere.
  const state = useHistoryState<LoginState | null>()

  useEffect(() => {
    // Leaves before anything is stored or listened to, so a signed-in user does not overwrite the
    // return address.
    if (isSignedIn) return appHistory.replace(getOrigin())
    const lastUsername = localStorage.getItem(USER_EMAIL)
    // Fills in the email of the last login; without one the field keeps what the store holds.
    if (lastUsername) dispatch(setUsername(lastUsername))
    storeText(sessionStorage, RETURN_URL, getOrigin())
    window.addEventListener('storage', followLogin)
    // Once the page is gone, a login elsewhere must no longer reload this window.
    return () => window.removeEventListener('storage', followLogin)
  }, [dispatch, isSignedIn])

  if (isSignedIn) return <LoadingPage />
  return (
    <LoginPage
      username={username}
      login={login}
      geography={geography}
      notification={state?.notification}
      hasSessionEnded={hasSessionEnded}
      isDeleted={isDeleted}
    />
  )
}

export default LoginPageContainer
