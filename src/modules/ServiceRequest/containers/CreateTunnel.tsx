/*
 * Joins the stored draft of a new request with the site where the user is now, and hands both to
 * the tunnel that shows the steps. While the two sites differ, the steps get a copy of the draft
 * without its place; the stored one changes only when the user reads the notice or chooses again.
 * Where `pathToLocate` is undefined, no place counts as lost.
 */
import { useSelector } from 'react-redux'
import type { Fetched } from '@/components/templates/Loadable/Loadable'
import { useSiteId } from '@/helpers/core/useSiteId'
import type { SetupOptions } from '@/helpers/modules/withSetupOptions'
import type { RootState } from '@/helpers/store/types'
import { pagePaths } from '../config'
import { tunnelConfiguration } from '../config/tunnelConfiguration'
import { getPlaceName } from '../helpers/getPlaceName'
import type { RequestLocation } from '../types/RequestLocation'
import type { ServiceRequestDraft } from '../types/ServiceRequestDraft'
import { LocateStepContainer } from './LocateStepContainer'
import { RequestTunnel } from './RequestTunnel'
import { useNewRequest } from './useNewRequest'

interface CreateTunnelProps {
  locations: Fetched<RequestLocation[]>
  setupOptions: SetupOptions
}

/** The way to a new request at the user's site. */
export const CreateTunnel = ({ locations, setupOptions }: CreateTunnelProps) => {
  const { pathToLocate } = tunnelConfiguration
  const site = useSiteId()
  const phoneNumber = useSelector(({ Core }: RootState) => Core.user.mobile ?? '')
  const request = useNewRequest(pagePaths.Create, {
    isPreferredLocationCheckboxChecked: true,
    site,
    phoneNumber,
  })
  // Whoever goes to another site takes along what they wrote, but not the place.
  const isElsewhere = pathToLocate !== undefined && request.draft.site !== site
  // The new site belongs to it: once stored, it makes `isElsewhere` false, which ends the notice.
  const noPlace = { site, myLocation: undefined, roomText: '' }
  const draft = isElsewhere ? { ...request.draft, ...noPlace } : request.draft

  // The site that the form has shown is the one that is meant, wherever the user goes meanwhile.
  const change = (changes: Partial<ServiceRequestDraft>) =>
    request.change(pathToLocate === undefined ? { site: draft.site, ...changes } : changes)

  return (
    <RequestTunnel
      path={pagePaths.Create}
      configuration={tunnelConfiguration}
      request={{ draft, change }}
      setupOptions={setupOptions}
      renderLocate={goToNext => (
        <LocateStepContainer
          locations={locations}
          setupOptions={setupOptions}
          path={pathToLocate ?? ''}
          draft={draft}
          hasLostPlace={isElsewhere && getPlaceName(request.draft) !== ''}
          onLossRead={() => request.change(noPlace)}
          onChoose={place => {
            // `place` carries no site of its own. Without `site` the draft would still count as
            // one from elsewhere, and the place just chosen would be blanked again by `noPlace`.
            request.change({ ...place, site })
            goToNext()
          }}
        />
      )}
    />
  )
}
