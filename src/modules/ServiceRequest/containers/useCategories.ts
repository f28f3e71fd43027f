import { useSelector } from 'react-redux'
import type { Fetched } from '@/components/templates/Loadable/Loadable'
import { getBrandConfig } from '@/helpers/brand/getBrandConfig'
import { useFetch } from '@/helpers/fetch/useFetch'
import type { RootState } from '@/helpers/store/types'
import { getServiceRequestTypes } from '../actions/getServiceRequestTypes'
import type { ServiceRequestType } from '../types/ServiceRequestType'

/** Where the back end has no request types of its own. Each one is the key of its text, too. */
const requestCategories = [
  'Cleaning',
  'Laundry services',
  'Pest control services',
  'Grounds maintenance',
  'Soft services',
  'Hard services',
  'Waste management',
  'Asset Lifecycle Services',
  'Transportation Services',
] as const

const fixed = requestCategories.map(name => ({ id: name, name }))

const getServiceRequestConfigurations = () =>
  getBrandConfig({
    default: { requestTypesFromApi: false },
    rudozuzer: { requestTypesFromApi: true },
  })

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
