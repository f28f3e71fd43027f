/*
 * Connects the page that links an account to the store and the address. A visitor may arrive with
 * a referer, which is kept while they are away at the consent page; they return with a code, which
 * getToken trades for a link. Once the store holds an access token, the kept referer leads them
 * back to where they came from, with the dialog open.
 */
import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { isAppPath } from '@/helpers/links/isAppPath'
import { appHistory } from '@/helpers/navigation/appHistory'
import { decodePart } from '@/helpers/navigation/decodePart'
import { useQueryParams } from '@/helpers/navigation/useQueryParams'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { getToken } from '../actions/getToken'
import { FitbitConnect } from '../components/FitbitConnect/FitbitConnect'
import { codeVerifierKey, pagePaths, refererKey } from '../config'
import { askForConsent } from '../helpers/askForConsent'
import { heldItem } from '../helpers/heldItem'
import { FitBitConnectMode } from '../types/FitBitConnectMode'

/** Takes in the code with which the consent page leads back to the app. */
const useConsent = (isConnected: boolean) => {
  const dispatch = useDispatch<AppDispatch>()
  const { code } = useQueryParams()
  useEffect(() => {
    if (!code) return
    // Takes the code out of the address at once, even if it is not used. The effect then runs
    // again without a code and stops above.
    appHistory.replace(pagePaths.Module)
    const codeVerifier = heldItem.take(codeVerifierKey)
    // Without it somebody else has asked for the code, to have the user log into their account.
    if (codeVerifier && !isConnected) dispatch(getToken({ code, codeVerifier }))
  }, [code, isConnected, dispatch])
}

/** Leads who has come here to log a dish back to it, as soon as the account is linked. */
const useReferer = (isConnected: boolean) => {
  const { referer } = useQueryParams()
  useEffect(() => {
    if (!isConnected && isAppPath(referer)) {
      // Encoded here and decoded by decodePart below; the two belong together.
      heldItem.keep(refererKey, encodeURIComponent(referer))
    }
  }, [referer, isConnected])

  useEffect(() => {
    // Until the account is linked this is false and the kept path is left where it is.
    const path = isConnected && decodePart(heldItem.take(refererKey))
    if (!isAppPath(path)) return
    // The origin only completes the path for parsing. '/dish/5?size=2' leads to
    // '/dish/5?size=2&modal=fitbit'.
    const { pathname, searchParams } = new URL(path, window.location.origin)
    searchParams.set('modal', 'fitbit')
    appHistory.push(`${pathname}?${searchParams}`)
  }, [isConnected])
}

const getFitbitConnectMode = (isConnected: boolean, isConnectionError: boolean) => {
  // An error goes first, even over an existing link, until it is cleared.
  if (isConnectionError) return FitBitConnectMode.Error
  return isConnected ? FitBitConnectMode.Connected : FitBitConnectMode.Disconnected
}

export const FitbitConnectContainer = () => {
  const dispatch = useDispatch<AppDispatch>()
  const fitbit = useSelector(({ Fitbit }: RootState) => Fitbit)
  // Missing state and an empty token both count as not linked.
  const isConnected = Boolean(fitbit?.accessToken)
  useReferer(isConnected)
  useConsent(isConnected)
  return (
    <FitbitConnect
      mode={getFitbitConnectMode(isConnected, Boolean(fitbit?.errors.getFitbitToken))}
      userFullName={fitbit?.fullName ?? ''}
      isLoading={Boolean(fitbit?.locks.getFitbitToken)}
      connect={askForConsent}
      fitbitLogout={() => {
        dispatch({ type: 'FITBIT_LOGOUT' })
        appHistory.replace(pagePaths.Module)
      }}
      resetAuthErrors={() => dispatch({ type: 'CLEAR_FITBIT_AUTH_ERROR' })}
    />
  )
}
