import { useSelector } from 'react-redux'
import { Loadable } from '@/components/templates/Loadable/Loadable'
import { useFetch } from '@/helpers/fetch/useFetch'
import type { RootState } from '@/helpers/store/types'
import { getServiceRequestSites } from '../actions/getServiceRequestSites'
import { getServiceRequestTypes } from '../actions/getServiceRequestTypes'
import { ManualDescribe } from '../components/ManualDescribe/ManualDescribe'
import type { ServiceRequestDraft } from '../types/ServiceRequestDraft'
import type { ServiceRequestType } from '../types/ServiceRequestType'

interface ManualDescribeContainerProps {
  draft: ServiceRequestDraft
  onChange: (changes: Partial<ServiceRequestDraft>) => void
  onNext: () => void
}

const none: ServiceRequestType[] = []

export const ManualDescribeContainer = (props: ManualDescribeContainerProps) => {
  const { site } = props.draft
  const data = useSelector(({ ServiceRequest }: RootState) => ServiceRequest?.sites)
  const requestTypes = useSelector(({ ServiceRequest }: RootState) =>
    ServiceRequest?.requestTypesSiteId === site ? ServiceRequest.requestTypes : undefined,
  )
  const sites = useFetch(getServiceRequestSites, {})
  const types = useFetch(getServiceRequestTypes, { siteId: site }, site !== '')
  const retry = () => {
    sites.onRetry()
    types.onRetry()
  }
  return (
    <Loadable
      data={requestTypes || !types.hasFailed ? data : undefined}
      hasFailed={sites.hasFailed || types.hasFailed}
      onRetry={retry}
    >
      {known => (
        <ManualDescribe
          {...props}
          sites={known}
          requestTypes={requestTypes ?? none}
          areTypesLoading={!requestTypes}
        />
      )}
    </Loadable>
  )
}
