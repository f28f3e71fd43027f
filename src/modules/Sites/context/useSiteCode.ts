/*
 * Looks up the site of a code and keeps one state for both ways to enter it, typing and scanning.
 * Each handler goes through lookUp, then passes a found site to onFound or leaves an error behind.
 */
import { useState } from 'react'
import { useDispatch } from 'react-redux'
import type { QrScanResult } from '@/components/organisms/QrCodeReader/QrScanResult'
import { useRunning } from '@/helpers/fetch/useRunning'
import type { AppDispatch } from '@/helpers/store/types'
import { getSiteByCode } from '@/modules/Core/api/getSiteByCode'
import type { SiteCodeMatch } from '@/modules/Core/types/SiteCodeMatch'
import { CodeErrors } from '../types/CodeErrors'

const toError = (status: number | undefined) => {
  // Comes first, because a call without a network may have no status and would end as a general
  // error.
  if (!navigator.onLine) return CodeErrors.NO_NETWORK
  if (status === 401) return CodeErrors.UNAUTHORIZED
  return status === 404 ? CodeErrors.NOT_FOUND : CodeErrors.GENERIC_ERROR
}

/** Finds the site to which a typed or scanned code belongs. */
export const useSiteCode = (onFound: (site: SiteCodeMatch['site']) => void) => {
  const dispatch = useDispatch<AppDispatch>()
  const [siteCodeError, setSiteCodeError] = useState<CodeErrors>()
  const [isSiteCodeFound, setIsFound] = useState(false)
  const isSiteCodeLocked = useRunning(getSiteByCode).length > 0

  const lookUp = async (code: string) => {
    const { ok, responseStatus, responseData } = await dispatch(getSiteByCode({ code }))
    // Set before onFound starts the switch, so that it is still known if the switch fails.
    setIsFound(ok === true)
    if (ok && responseData) return responseData.site
    setSiteCodeError(toError(responseStatus))
  }

  return {
    isSiteCodeLocked,
    isSiteCodeFound,
    siteCodeError,
    handleCodeError: setSiteCodeError,
    onValidateSiteCode: async (code: string, closeModal: () => void) => {
      const site = await lookUp(code)
      if (!site) return
      // Closes before onFound, which may replace the page around the dialog.
      closeModal()
      onFound(site)
    },
    onScanSiteCode: async ({ response }: QrScanResult, openErrorAlert: () => void) => {
      // A scan without a text neither starts a look-up nor opens the alert.
      if (!response) return
      const site = await lookUp(response)
      if (site) onFound(site)
      else openErrorAlert()
    },
  }
}
