import { useDispatch, useSelector } from 'react-redux'
import { readSetupOption } from '@/helpers/modules/readSetupOption'
import type { SetupOptions } from '@/helpers/modules/withSetupOptions'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { getSiteContacts } from '../actions/getSiteContacts'
import { Describe } from '../components/Describe/Describe'
import type { ServiceRequestDraft } from '../types/ServiceRequestDraft'

interface DescribeContainerProps {
  setupOptions: SetupOptions
  draft: ServiceRequestDraft
  onChange: (changes: Partial<ServiceRequestDraft>) => void
  onNext: () => void
}

export const DescribeContainer = ({ setupOptions, ...props }: DescribeContainerProps) => {
  const dispatch = useDispatch<AppDispatch>()
  const user = useSelector(({ Core }: RootState) => Core.user)
  const { siteContacts = [], locks } =
    useSelector(({ ServiceRequest }: RootState) => ServiceRequest) ?? {}
  const affectedPerson = {
    user,
    contacts: siteContacts,
    isSearching: Boolean(locks?.getServiceRequestContacts),
    onSearch: (search: string) => dispatch(getSiteContacts({ search, pageSize: 10 })),
  }
  const { isActive: isPersonAsked } = readSetupOption('enableAffectedPerson', setupOptions)
  return (
    <Describe
      {...props}
      affectedPerson={isPersonAsked ? affectedPerson : undefined}
      hasCategory={readSetupOption('DisplayCategorizationField', setupOptions).isActive}
    />
  )
}
