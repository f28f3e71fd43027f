import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { appHistory } from '@/helpers/navigation/appHistory'
import { useQueryParams } from '@/helpers/navigation/useQueryParams'
import type { AppDispatch } from '@/helpers/store/types'
import { getToken } from '../actions/getToken'
import { codeVerifierKey, pagePaths } from '../config'
import { heldItem } from '../helpers/heldItem'

/** Takes in the code with which the consent page leads back to the app. */
export const useConsent = (isConnected: boolean) => {
  const dispatch = useDispatch<AppDispatch>()
  const { code } = useQueryParams()
  useEffect(() => {
    if (!code) return
    appHistory.replace(pagePaths.Module)
    const codeVerifier = heldItem.take(codeVerifierKey)
    // Without it somebody else has asked for the code, to have the user log into their account.
    if (codeVerifier && !isConnected) dispatch(getToken({ code, codeVerifier }))
  }, [code, isConnected, dispatch])
}
