import { useDispatch, useSelector } from 'react-redux'
import { useRunning } from '@/helpers/fetch/useRunning'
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
  const contacts = useSelector(({ ServiceRequest }: RootState) => ServiceRequest?.siteContacts)
  const isSearching = useRunning(getSiteContacts).length > 0
  const affectedPerson = {
    user,
    contacts: contacts ?? [],
    isSearching,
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
