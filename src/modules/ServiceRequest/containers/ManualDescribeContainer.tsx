/*
 * Loads the sites a request can be written for and hands them, with the draft, to the form. The
 * known sites come from the store and the state of their fetch from useFetch; Loadable gets both
 * and renders the form with the sites.
 */
import { useSelector } from 'react-redux'
import { Loadable } from '@/components/templates/Loadable/Loadable'
import { useFetch } from '@/helpers/fetch/useFetch'
import type { RootState } from '@/helpers/store/types'
import { getServiceRequestSites } from '../actions/getServiceRequestSites'
import { ManualDescribe } from '../components/ManualDescribe/ManualDescribe'
import type { ServiceRequestDraft } from '../types/ServiceRequestDraft'
import { useCategories } from './useCategories'

interface ManualDescribeContainerProps {
  draft: ServiceRequestDraft
  onChange: (changes: Partial<ServiceRequestDraft>) => void
  onNext: () => void
}

export const ManualDescribeContainer = (props: ManualDescribeContainerProps) => {
  const data = useSelector(({ ServiceRequest }: RootState) => ServiceRequest?.sites)
  const sites = useFetch(getServiceRequestSites, {})
  // Follows the site in the draft, so choosing another site asks for that site's categories.
  const categories = useCategories(props.draft.site)
  return (
    <Loadable data={data} {...sites}>
      {known => <ManualDescribe {...props} sites={known} categories={categories} />}
    </Loadable>
  )
}
