/*
 * Connects the registration page to the store. It hands the page callbacks that check an email
 * address, create an account and let somebody in as a guest. The address check and the guest entry
 * both need a geo code first and give up without one. Whoever already has a session is redirected
 * to the home page and never sees the form.
 */
import { useDispatch, useSelector } from 'react-redux'
import { Redirect } from 'wouter'
import { LOGIN_STORAGE_KEYS } from '@/helpers/constants/loginStorageKeys'
import { storeText } from '@/helpers/persistence/storeText'
import { settings } from '@/helpers/settings/settings'
import type { AppDispatch } from '@/helpers/store/types'
import { hasSession } from '@/helpers/tokens/hasSession'
import { checkEmailExists } from '../actions/checkEmailExists'
import { register } from '../actions/register'
import { registerGuestUser } from '../actions/registerGuestUser'
import { AccountInformation } from '../components/AccountInformation/AccountInformation'
import type { EmailCheck } from '../components/AccountInformation/useRegistration'
import { pagePaths } from '../config/pagePaths'
import { getUserIdentity } from '../helpers/singleSignOn/getUserIdentity'
import { invokeSSORedirect } from '../helpers/singleSignOn/invokeSSORedirect'
import { isSSOUser } from '../helpers/singleSignOn/isSSOUser'
import type { NewUser } from '../types/NewUser'
import { useGeography } from './useGeography'

const AccountInformationContainer = () => {
  const dispatch = useDispatch<AppDispatch>()
  const isWithUser = useSelector(hasSession)
  const { findGeoCode, ...geography } = useGeography()

  const checkEmail = async (email: string): Promise<EmailCheck> => {
    const geoCode = await findGeoCode()
    // Without a geo code neither the identity lookup nor the redirect is tried; 'unknown' leaves
    // it open whether the address is taken.
    if (!geoCode) return 'unknown'
    const identity = await dispatch(getUserIdentity(email))
    // Both conditions count: an SSO identity without a tokenUrlV2 has nowhere to be sent, so it
    // goes through the ordinary address check below.
    if (identity?.tokenUrlV2 && isSSOUser(identity)) {
      await dispatch(invokeSSORedirect(identity.tokenUrlV2, email, geoCode))
      return 'provider'
    }
    const { ok } = await dispatch(checkEmailExists({ email }))
    return ok ? 'taken' : 'free'
  }

  const createAccount = async (user: NewUser) => {
    const { email } = user
    const { ok, mayHaveArrived } = await dispatch(register(user))
    // Where only the answer was lost, the address is taken by now.
    const isThere = ok || (mayHaveArrived && (await dispatch(checkEmailExists({ email }))).ok)
    // The address is remembered only once the account is known to exist, be it from the answer or
    // from the second check.
    if (isThere) storeText(localStorage, LOGIN_STORAGE_KEYS.USER_EMAIL, email)
    return isThere ? { ok: true } : { mayHaveArrived }
  }

  const enterAsGuest = async () => {
    const currentGeoCode = await findGeoCode()
    if (!currentGeoCode) return false
    // An answer without `ok` counts as a refusal, so the page gets a plain boolean.
    const { ok = false } = await dispatch(registerGuestUser({ currentGeoCode }))
    return ok
  }

  if (isWithUser) return <Redirect to={pagePaths.Home} replace />
  return (
    <AccountInformation
      geography={geography}
      checkEmail={checkEmail}
      register={createAccount}
      enterAsGuest={settings.USE_GUEST_ACCESS === 'true' ? enterAsGuest : undefined}
    />
  )
}

export default AccountInformationContainer
