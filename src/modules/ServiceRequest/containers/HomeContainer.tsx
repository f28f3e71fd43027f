/*
 * Shows the list of requests, but sends whoever has not seen the latest introduction there first,
 * with the way back in the address. The list comes from the store through `useKnown`. Starting a
 * new request from here clears what a scanned code has left behind.
 */
import { useDispatch, useSelector } from 'react-redux'
import { Redirect } from 'wouter'
import type { ListSettingsProps } from '@/components/templates/ListPage/useListSettings'
import { useKnown } from '@/helpers/fetch/useKnown'
import { appHistory } from '@/helpers/navigation/appHistory'
import { useOwnState } from '@/helpers/persistence/useOwnState'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { getAllServiceRequests } from '../actions/getAllServiceRequests'
import { updateQrInfo } from '../actions/updateQrInfo'
import { Home } from '../components/Home/Home'
import { pagePaths } from '../config'
import { noQrInfo } from '../config/noQrInfo'

/** Whoever has seen the introduction before sees it once more. */
const whatsNewLastUpdate = Date.UTC(2022, 3, 20, 10)

export const HomeContainer = (props: ListSettingsProps) => {
  const dispatch = useDispatch<AppDispatch>()
  const known = useSelector(({ ServiceRequest }: RootState) => ServiceRequest?.serviceRequests)
  const lastDisplayed = useSelector(
    ({ ServiceRequest }: RootState) => ServiceRequest?.tutorials.lastDisplayed ?? 0,
  )
  const serviceRequests = useKnown(getAllServiceRequests, {}, known)

  const isKnown = useOwnState('ServiceRequest')
  // Without `isKnown`, a missing `lastDisplayed` would count as 0 and lead everybody to the
  // introduction.
  if (isKnown && lastDisplayed < whatsNewLastUpdate) {
    return <Redirect to={`${pagePaths.Tutorials}?redirectTo=${pagePaths.Home}`} replace />
  }
  const create = () => {
    // Comes before the change of page, because the step for choosing a place reads this state from
    // the store.
    dispatch(updateQrInfo(noQrInfo))
    appHistory.push(pagePaths.Create)
  }
  return <Home {...props} serviceRequests={serviceRequests} onCreate={create} />
}
