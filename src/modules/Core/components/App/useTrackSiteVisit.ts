/*
 * Sends a page view to telemetry whenever the address, the user, the site, the contract or the
 * language changes, as long as there is a site. React compares site and contract by identity, so a
 * new object with the same content counts as another view.
 */
import { useEffect } from 'react'
import { settings } from '@/helpers/settings/settings'
import { telemetry } from '@/helpers/telemetry/telemetry'
import type { Site } from '../../types/Site'
import type { Contract } from '../../types/UserContext'
import { getServiceName } from './getServiceName'
import { usePageAddress } from './usePageAddress'

interface Visit {
  contactId?: string
  site: Site | null
  contract: Contract | null
  language: string
}

/** Reports which pages the people of a site see, and in which language. */
export const useTrackSiteVisit = ({ contactId, site, contract, language }: Visit) => {
  const address = usePageAddress()
  useEffect(() => {
    // Nothing is reported before the site is known. Its arrival runs the effect again, so the page
    // that is open by then still counts.
    if (!site) return
    const properties = {
      siteId: site.id,
      siteName: site.name,
      contactId,
      contractId: contract?.id,
      contractName: contract?.name,
      language,
      appName: settings.APP_NAME,
      appVersion: settings.BUILD_NUMBER,
      module: getServiceName(new URL(address).pathname),
    }
    telemetry.trackPageView({ properties })
  }, [address, contactId, site, contract, language])
}
