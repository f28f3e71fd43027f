/*
 * Shows one stay, found in the store by the id in the route, and carries out its actions. An
 * action is either opened as an external page or posted; after a post the stay is read again, and
 * what that brings helps to decide whether a failure is told. Running requests are matched to
 * actions by their full address, so posting, reading again and marking an action as running all
 * depend on the same address function.
 */
import equal from 'fast-deep-equal'
import { useDispatch, useSelector } from 'react-redux'
import { useParams } from 'wouter'
import { tellFailure } from '@/components/molecules/Toast/tellFailure'
import { APP_ERRORS } from '@/helpers/errors/appErrors'
import { apiSettings } from '@/helpers/fetch/apiSettings'
import { useFetch } from '@/helpers/fetch/useFetch'
import { useRunning } from '@/helpers/fetch/useRunning'
import { completeAddress } from '@/helpers/links/completeAddress'
import { openExternalUrl } from '@/helpers/links/openExternalUrl'
import { parseUrl } from '@/helpers/links/parseUrl'
import { decodePart } from '@/helpers/navigation/decodePart'
import { isSameId } from '@/helpers/records/findById'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { GenericErrorPage } from '@/modules/Core/context/GenericErrorPage'
import { StayDetails } from '../components/StayDetails/StayDetails'
import { getStayDetails, postCustomAction } from '../slice'
import type { StayAction } from '../types/StayItem'

/**
 * The full address of an action, if it has one. What is called on another host than the back end's
 * has none: it would get the user's access token.
 */
const getActionUrl = ({ url, isUserRedirected }: StayAction, stayId: string) => {
  if (!url) return
  const target = isUserRedirected ? completeAddress(url) : url
  // Only the first placeholder is filled. An id such as "a/b" becomes "a%2Fb" and so remains one
  // segment of the path.
  const address = target.replace('{stayId}', () => encodeURIComponent(stayId))
  // The page's origin only counts if the API host is a relative address.
  const host = new URL(apiSettings.apiHost, window.location.origin)
  const link = parseUrl(address, host)
  // The || binds before the ?:, so a redirected address passes whatever its origin is. One that
  // could not be parsed gives undefined either way.
  return isUserRedirected || link?.origin === host.origin ? link?.href : undefined
}

export const StayDetailsContainer = () => {
  const dispatch = useDispatch<AppDispatch>()
  const stayId = decodePart(useParams().id ?? '')
  const preferredLanguage = useSelector(
    ({ Shared }: RootState) => Shared.language.currentLanguageCode,
  )
  const stay = useSelector(({ Accomodation }: RootState) =>
    Accomodation?.list.find(({ id }) => isSameId(id, stayId)),
  )
  const posts = useRunning(postCustomAction).map(({ url }) => url)
  // Only a read that follows an action has an "after". The others add nothing here, so loading the
  // page marks no action as running.
  const reads = useRunning(getStayDetails).flatMap(({ after }) => after ?? [])
  const { isAbsent, ...fetching } = useFetch(getStayDetails, { stayId, preferredLanguage })
  if (isAbsent) return <GenericErrorPage errors={[APP_ERRORS.NOT_FOUND]} />

  const run = async (action: StayAction) => {
    const url = getActionUrl(action, stayId)
    if (url && action.isUserRedirected) return openExternalUrl(url)
    if (!url) return tellFailure()
    const { ok, mayHaveArrived } = await dispatch(postCustomAction({ url }))
    // Also after a failure it may be done, or have been done before: the stay itself tells.
    const { ok: isRead, responseData } = await dispatch(
      getStayDetails({ stayId, preferredLanguage, after: url }),
    )
    if (!isRead) {
      // If the post failed and can't have arrived, the stay as known still holds and is kept.
      if (ok || mayHaveArrived) dispatch({ type: 'STAY_OUTDATED', stayId })
      fetching.onRetry()
    }
    // What has not changed yet may do so in a moment.
    const isDone = ok || (isRead && !equal({ ...stay, ...responseData }, stay))
    // "stay" is the one of the render in which the action was started, so it is compared as it was
    // before the post. The answer is laid over it first, so fields missing in the answer are no
    // change. A failed check-out whose stay now reads "CheckedOut" instead of "CheckedIn" thus
    // counts as done.
    if (!isDone) tellFailure({ mayHaveArrived, isRepeatable: true })
  }

  return (
    <StayDetails
      stay={{ data: stay, ...fetching }}
      isRunning={action => [...posts, ...reads].some(url => url === getActionUrl(action, stayId))}
      onRun={run}
    />
  )
}
