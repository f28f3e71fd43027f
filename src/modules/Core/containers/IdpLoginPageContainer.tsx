/*
 * Completes a sign-in that began at an organisation's own login: it reads the username and the
 * region from the address, exchanges them for a token and goes to the home page. Whatever is
 * missing, unexpected or refused leads back to the login page instead. Nothing but a loading page
 * is shown meanwhile, since the work runs in an effect.
 */
import { useEffect, useRef } from 'react'
import { useDispatch, useStore } from 'react-redux'
import { NotificationLook } from '@/components/molecules/Notification/Notification'
import { LoadingPage } from '@/components/templates/LoadingPage/LoadingPage'
import { LOGIN_STORAGE_KEYS } from '@/helpers/constants/loginStorageKeys'
import { getFailureText } from '@/helpers/errors/getFailureText'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { homePath } from '@/helpers/navigation/homePath'
import { parseQueryString } from '@/helpers/navigation/parseQueryString'
import { storeText } from '@/helpers/persistence/storeText'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { getIdpAccessToken } from '../actions/getIdpAccessToken'
import { pagePaths } from '../config/pagePaths'
import { withLang } from '../context/withLang'
import { createLoginState } from '../helpers/createLoginState'
import { expectedReturn } from '../helpers/singleSignOn/expectedReturn'

/** Where people arrive whom their organisation has let pass. */
const IdpLoginPageContainer = ({ label }: LangProps<'Core'>) => {
  const dispatch = useDispatch<AppDispatch>()
  const { getState } = useStore<RootState>()
  // A ref keeps its value when StrictMode repeats the effect and causes no render when it is set.
  const hasArrived = useRef(false)

  const signIn = async () => {
    const { username, geocode } = parseQueryString(appHistory.location.search)
    // The login page fills it in, also for those who come from their organisation's own portal.
    if (username) storeText(localStorage, LOGIN_STORAGE_KEYS.USER_EMAIL, username)
    // The checks run from left to right, so expectedReturn is not asked while the username or the
    // geocode is missing. No notification goes along here, unlike after a failed token call.
    if (!username || !geocode || !expectedReturn.take(username)) {
      return appHistory.replace(pagePaths.Login, createLoginState())
    }
    // Read at the moment of the call, so the component need not subscribe to the language.
    const { currentLanguageCode } = getState().Shared.language
    const { ok } = await dispatch(
      getIdpAccessToken({ type: 'SAML', username, geocode, currentLanguageCode }),
    )
    if (ok) return appHistory.replace(homePath)
    const notification = { look: NotificationLook.ERROR, children: label(getFailureText()) }
    appHistory.replace(pagePaths.Login, createLoginState(notification))
  }

  // Without a dependency list this runs after every render; the flag is set before signIn starts,
  // so a second run finds it and leaves.
  useEffect(() => {
    if (hasArrived.current) return
    hasArrived.current = true
    signIn()
  })

  return <LoadingPage />
}

export default withLang()(IdpLoginPageContainer)
