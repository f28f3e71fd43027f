import { useEffect } from 'react'
import { Redirect } from 'wouter'
import { LOGIN_STORAGE_KEYS } from '@/helpers/constants/loginStorageKeys'
import { appHistory } from '@/helpers/navigation/appHistory'
import { pagePaths } from '../../config/pagePaths'

/** Tells that the site lacks a service, and makes sure that no login leads back to it. */
export const ServiceNotFound = ({ message }: { message: string }) => {
  useEffect(() => sessionStorage.removeItem(LOGIN_STORAGE_KEYS.RETURN_URL), [])
  const state = { from: appHistory.location, errorBody: message }
  return <Redirect to={pagePaths.GenericErrorPage} replace state={state} />
}
