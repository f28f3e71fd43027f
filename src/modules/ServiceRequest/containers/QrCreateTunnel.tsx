import { useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { Redirect, useParams } from 'wouter'
import { Loadable } from '@/components/templates/Loadable/Loadable'
import { useSiteId } from '@/helpers/core/useSiteId'
import { useRunning } from '@/helpers/fetch/useRunning'
import type { SetupOptions } from '@/helpers/modules/withSetupOptions'
import { fillPath } from '@/helpers/navigation/fillPath'
import { isSameId } from '@/helpers/records/findById'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { getAllLocations } from '../actions/getAllLocations'
import { pagePaths } from '../config'
import { SERVICE_REQUEST_STEPS } from '../config/tunnelConfiguration'
import { selectLocations } from '../helpers/selectLocations'
import { RequestTunnel } from './RequestTunnel'
import { useNewRequest } from './useNewRequest'

const { DESCRIBE, CONFIRM, SUCCESS, FAILED } = SERVICE_REQUEST_STEPS

/** The way to a new request for the place whose code was scanned. */
export const QrCreateTunnel = ({ setupOptions }: { setupOptions: SetupOptions }) => {
  const { siteId = '', locationId = '' } = useParams()
  const path = fillPath(pagePaths.QrCreate, { siteId, locationId })
  const dispatch = useDispatch<AppDispatch>()
  const phoneNumber = useSelector(({ Core }: RootState) => Core.user.mobile ?? '')
  const userSiteId = useSiteId()
  const found = useSelector((state: RootState) =>
    selectLocations(state).find(({ id }) => isSameId(id, locationId)),
  )
  // Who goes to another site elsewhere still writes about this place, and to its site.
  const [last, setLast] = useState({ place: found, site: userSiteId })
  if (found && found.id !== last.place?.id) setLast({ place: found, site: userSiteId })
  const myLocation = last.place && isSameId(last.place.id, locationId) ? last.place : undefined
  // As the back end writes it: the code may have other letters.
  const soughtSiteId = useSelector(
    ({ ServiceRequest }: RootState) => ServiceRequest?.locationsSiteId ?? '',
  )
  const isSought = isSameId(soughtSiteId, siteId)
  const isSearching = useRunning(getAllLocations).some(search => isSameId(search.siteId, siteId))
  const request = useNewRequest(path, { site: last.site, myLocation, phoneNumber })

  // After a reload, or for an address from elsewhere, the code has to be checked first.
  if (!myLocation && !isSought) {
    return <Redirect to={fillPath(pagePaths.QrLandingPage, { siteId, locationId })} replace />
  }
  return (
    <Loadable
      data={myLocation}
      hasFailed={!isSearching}
      onRetry={() => dispatch(getAllLocations({ siteId: soughtSiteId }))}
    >
      {() => (
        <RequestTunnel
          path={path}
          configuration={{
            initialStep: DESCRIBE,
            steps: [DESCRIBE, CONFIRM, SUCCESS, FAILED],
            pathToDescribe: `${path}/describe`,
          }}
          request={request}
          setupOptions={setupOptions}
        />
      )}
    </Loadable>
  )
}
