import { useEffect } from 'react'
import { Redirect } from 'wouter'
import { LOGIN_STORAGE_KEYS } from '@/helpers/constants/loginStorageKeys'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { pagePaths } from '../config/pagePaths'
import { withLang } from './withLang'

const View = ({ label }: LangProps<'Core', 'Child'>) => {
  useEffect(() => sessionStorage.removeItem(LOGIN_STORAGE_KEYS.RETURN_URL), [])
  const state = { from: appHistory.location, errorBody: label('Ref: Route Not Found') }
  return <Redirect to={pagePaths.GenericErrorPage} replace state={state} />
}

/** Tells that the site lacks a service, and makes sure that no login leads back to it. */
export const ServiceNotFound = withLang(['Child'])(View)
