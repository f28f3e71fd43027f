import { useSelector } from 'react-redux'
import type { Fetched } from '@/components/templates/Loadable/Loadable'
import { useFetch } from '@/helpers/fetch/useFetch'
import type { RootState } from '@/helpers/store/types'
import { getServiceRequestTypes } from '../actions/getServiceRequestTypes'
import { getServiceRequestConfigurations } from '../config/getServiceRequestConfigurations'
import { requestCategories } from '../config/requestCategories'
import type { ServiceRequestType } from '../types/ServiceRequestType'

const fixed = requestCategories.map(name => ({ id: name, name }))

/** What a request at a site can be about: some brands leave it to each site. */
export const useCategories = (siteId: string): Fetched<ServiceRequestType[]> => {
  const { requestTypesFromApi } = getServiceRequestConfigurations()
  const types = useSelector(({ ServiceRequest }: RootState) =>
    ServiceRequest?.requestTypesSiteId === siteId ? ServiceRequest.requestTypes : undefined,
  )
  const fetching = useFetch(
    getServiceRequestTypes,
    { siteId },
    requestTypesFromApi && siteId !== '',
  )
  return { ...fetching, data: requestTypesFromApi ? types : fixed }
}
