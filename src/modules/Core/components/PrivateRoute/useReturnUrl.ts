import { useEffect } from 'react'
import { LOGIN_STORAGE_KEYS } from '@/helpers/constants/loginStorageKeys'
import { isAppPath } from '@/helpers/links/isAppPath'
import { appHistory } from '@/helpers/navigation/appHistory'
import { homePath } from '@/helpers/navigation/homePath'
import { storeText } from '@/helpers/persistence/storeText'
import { pagePaths } from '../../config/pagePaths'
import { needsSite } from './nextStep'

const { RETURN_URL } = LOGIN_STORAGE_KEYS
const homePaths: string[] = [pagePaths.Home, homePath]

/** By these, people get a site, and then come to the home page. */
const siteSteps: (string | undefined)[] = [pagePaths.Onboarding, pagePaths.Sites]

/**
 * Brings somebody to the page that they had asked for before they had signed in, or had a site.
 * True while that page is not there yet.
 */
export const useReturnUrl = (isLoading: boolean, step: string | undefined) => {
  const { pathname, search } = appHistory.location
  const url = pathname + search

  const isPutOff = !isLoading && siteSteps.includes(step) && needsSite(pathname)
  useEffect(() => {
    if (isPutOff && !homePaths.includes(url)) storeText(sessionStorage, RETURN_URL, url)
  }, [isPutOff, url])

  const returnUrl = isLoading || step ? null : sessionStorage.getItem(RETURN_URL)
  const isElsewhere = isAppPath(returnUrl) && ![...homePaths, url].includes(returnUrl)
  // Documents lead on by themselves, and who is on a page that needs no site may have none yet.
  const isWaiting = isElsewhere && (pathname.startsWith('/legal/') || !needsSite(pathname))
  useEffect(() => {
    if (returnUrl === null || isWaiting) return
    sessionStorage.removeItem(RETURN_URL)
    if (isElsewhere) appHistory.push(returnUrl, { from: appHistory.location })
  }, [returnUrl, isElsewhere, isWaiting])

  return isElsewhere && !isWaiting
}
