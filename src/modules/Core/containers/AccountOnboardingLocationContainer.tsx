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
import { updateSiteAndContract } from '../actions/updateSiteAndContract'
import { AccountOnboardingLocation } from '../components/AccountOnboardingLocation/AccountOnboardingLocation'
import { pagePaths } from '../config/pagePaths'

const selectHasContract = ({ Core }: RootState) => Boolean(Core.user.contract?.id)

export const AccountOnboardingLocationContainer = () => {
  const dispatch = useDispatch<AppDispatch>()
  const { getState } = useStore<RootState>()
  const hasContract = useSelector(selectHasContract)
  const sites = useSelector(({ Core }: RootState) => Core.sites.list)
  const isJoining = useRunning(updateSiteAndContract).length > 0
  const { isAnswered, ...fetching } = useFetch(getPublicSites, {})
  const { site: siteId } = useQueryParams()
  const listSettings = useListSettings()
  const [hasFailed, setHasFailed] = useState(false)

  const join = async ({ id }: { id: string }) => {
    await dispatch(updateSiteAndContract({ siteId: id }))
    setHasFailed(!selectHasContract(getState()))
  }
  const siteCode = useSiteCode(join)

  if (isJoining) return <LoadingPage />
  if (hasContract) return <Redirect to={pagePaths.Home} replace />
  return (
    <AccountOnboardingLocation
      {...listSettings}
      sites={{ data: isAnswered ? sites : undefined, ...fetching }}
      siteId={siteId}
      siteCode={siteCode}
      onSiteSelection={join}
      hasFailed={hasFailed}
    />
  )
}
