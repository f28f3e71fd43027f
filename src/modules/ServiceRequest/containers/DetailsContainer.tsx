/*
 * Shows a single request by the id in the address, with the images that the store holds for it. A
 * request that is missing leads either to the home page, if its id is a local one, or to an error
 * page. Data that is there comes before both, so a known request stays visible even if the back
 * end no longer finds it.
 */
import { useSelector } from 'react-redux'
import { Redirect, useParams } from 'wouter'
import { APP_ERRORS } from '@/helpers/errors/appErrors'
import { useFetch } from '@/helpers/fetch/useFetch'
import { readSetupOption } from '@/helpers/modules/readSetupOption'
import type { SetupOptions } from '@/helpers/modules/withSetupOptions'
import type { RootState } from '@/helpers/store/types'
import { GenericErrorPage } from '@/modules/Core/context/GenericErrorPage'
import { getAllServiceRequests } from '../actions/getAllServiceRequests'
import { Details } from '../components/Details/Details'
import { pagePaths } from '../config'
import { isLocal } from '../helpers/isLocal'
import { useServiceRequest } from './useServiceRequest'

export const DetailsContainer = ({ setupOptions }: { setupOptions: SetupOptions }) => {
  const { id = '' } = useParams()
  const user = useSelector(({ Core }: RootState) => Core.user)
  const localImages = useSelector(
    ({ ServiceRequest }: RootState) => ServiceRequest?.localImages[id],
  )
  const { isAbsent, ...serviceRequest } = useServiceRequest(id, {
    // Not everybody has one.
    emailId: user.email || undefined,
  })
  // Only the list knows whether somebody has rated the request.
  const isListKnown = useSelector(({ ServiceRequest }: RootState) =>
    Boolean(ServiceRequest?.serviceRequests),
  )
  // Asked only while the store has no list, whatever the request itself has brought. The result is
  // not used here.
  useFetch(getAllServiceRequests, {}, !isListKnown)

  // The back end lists it by now, under an id of its own.
  if (isLocal({ id }) && !serviceRequest.data) return <Redirect to={pagePaths.Home} replace />
  // `isAbsent` alone is not enough, since there may still be data to show.
  if (isAbsent && !serviceRequest.data) return <GenericErrorPage errors={[APP_ERRORS.NOT_FOUND]} />
  return (
    <Details
      key={id}
      serviceRequest={serviceRequest}
      localImages={localImages}
      user={user}
      isAffectedPersonShown={readSetupOption('enableAffectedPerson', setupOptions).isActive}
    />
  )
}
