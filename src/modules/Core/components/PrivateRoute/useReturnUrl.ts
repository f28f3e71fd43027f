import { useEffect } from 'react'
import { LOGIN_STORAGE_KEYS } from '@/helpers/constants/loginStorageKeys'
import { isAppPath } from '@/helpers/links/isAppPath'
import { appHistory } from '@/helpers/navigation/appHistory'
import { homePath } from '@/helpers/navigation/homePath'
import { pagePaths } from '../../config/pagePaths'

/**
 * Brings somebody who has just signed in to the page that they had asked for.
 * True while that page is not there yet.
 */
export const useReturnUrl = (canReturn: boolean) => {
  const returnUrl = canReturn ? sessionStorage.getItem(LOGIN_STORAGE_KEYS.RETURN_URL) : null
  const { location } = appHistory
  const isElsewhere =
    isAppPath(returnUrl) &&
    ![pagePaths.Home, homePath, location.pathname + location.search].includes(returnUrl)

  useEffect(() => {
    if (returnUrl === null) return
    sessionStorage.removeItem(LOGIN_STORAGE_KEYS.RETURN_URL)
    if (isElsewhere) appHistory.push(returnUrl, { from: appHistory.location })
  }, [returnUrl, isElsewhere])

  return isElsewhere
}
