/*
 * Lets the user pick a site, by list, query parameter or site code, and joins it. Every way to
 * choose ends in `join`, which updates site and contract and then looks in the store for the
 * outcome. A contract in the store is what ends this page, with a redirect to the home page. While
 * a change is running, the loading page takes the place of the form, so a failure is kept here,
 * where it outlasts the form.
 */
import { useState } from 'react'
import { useDispatch, useSelector, useStore } from 'react-redux'
import { Redirect } from 'wouter'
import { useListSettings } from '@/components/templates/ListPage/useListSettings'
import { LoadingPage } from '@/components/templates/LoadingPage/LoadingPage'
import { useFetch } from '@/helpers/fetch/useFetch'
import { useRunning } from '@/helpers/fetch/useRunning'
import { useQueryParams } from '@/helpers/navigation/useQueryParams'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { useSiteCode } from '@/modules/Sites/context/useSiteCode'
import { getPublicSites } from '../actions/getPublicSites'
import { enterFirstSite, updateSiteAndContract } from '../actions/updateSiteAndContract'
import {
  AccountOnboardingLocation,
  type Failure,
} from '../components/AccountOnboardingLocation/AccountOnboardingLocation'
import { pagePaths } from '../config/pagePaths'

const selectHasContract = ({ Core }: RootState) => Boolean(Core.user.contract?.id)

export const AccountOnboardingLocationContainer = () => {
  const dispatch = useDispatch<AppDispatch>()
  const { getState } = useStore<RootState>()
  const hasContract = useSelector(selectHasContract)
  const sites = useSelector(({ Core }: RootState) => Core.sites.list)
  // Also true for a change that was started elsewhere; `isJoining` covers the whole of `join`,
  // including the step after a lost answer.
  const isChanging = useRunning(updateSiteAndContract).length > 0
  const { isAnswered, ...fetching } = useFetch(getPublicSites, {})
  const { site: siteId } = useQueryParams()
  const listSettings = useListSettings()
  const [isJoining, setIsJoining] = useState(false)
  const [failure, setFailure] = useState<Failure>()

  const join = async ({ id }: { id: string }) => {
    setIsJoining(true)
    const { ok, mayHaveArrived } = await dispatch(updateSiteAndContract({ siteId: id }))
    // Runs only when the request may have reached the back end although its answer did not come.
    if (mayHaveArrived) await dispatch(enterFirstSite(id))
    // Read afresh from the store: `hasContract` in this closure still has the value from the
    // render that created `join`. If the answer was ok but no contract is there, the failure says
    // `mayHaveArrived: true`.
    const hasJoined = selectHasContract(getState())
    // The back end may need longer than the app has waited.
    setFailure(hasJoined ? undefined : { mayHaveArrived: ok || mayHaveArrived })
    setIsJoining(false)
  }
  const siteCode = useSiteCode(join)

  if (isChanging || isJoining) return <LoadingPage />
  // Comes after the loading check, so nobody is redirected in the middle of a join.
  if (hasContract) return <Redirect to={pagePaths.Home} replace />
  return (
    <AccountOnboardingLocation
      {...listSettings}
      sites={{ data: isAnswered ? sites : undefined, ...fetching }}
      siteId={siteId}
      siteCode={siteCode}
      onSiteSelection={join}
      failure={failure}
    />
  )
}
