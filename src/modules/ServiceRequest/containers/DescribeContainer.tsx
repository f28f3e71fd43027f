/*
 * Supplies the form for describing a request with what lies outside the draft: the user, the
 * people found by name and the categories. The draft and its callbacks pass through untouched. The
 * setup options decide whether the form gets the person and the categories at all; undefined
 * leaves them out.
 */
import { useState } from 'react'
import { useSelector } from 'react-redux'
import { useFetch } from '@/helpers/fetch/useFetch'
import { readSetupOption } from '@/helpers/modules/readSetupOption'
import type { SetupOptions } from '@/helpers/modules/withSetupOptions'
import type { RootState } from '@/helpers/store/types'
import { getSiteContacts } from '../actions/getSiteContacts'
import { Describe } from '../components/Describe/Describe'
import { getServiceRequestConfirmationConfigurations } from '../config/getServiceRequestConfirmationConfigurations'
import type { ServiceRequestDraft } from '../types/ServiceRequestDraft'
import { useCategories } from './useCategories'

interface DescribeContainerProps {
  setupOptions: SetupOptions
  draft: ServiceRequestDraft
  onChange: (changes: Partial<ServiceRequestDraft>) => void
  onNext: () => void
}

const pageSize = 10

export const DescribeContainer = ({ setupOptions, ...props }: DescribeContainerProps) => {
  const user = useSelector(({ Core }: RootState) => Core.user)
  const [search, setSearch] = useState('')
  // An empty text asks for nobody; "tom" asks with a `pageSize` of 10.
  const people = useFetch(getSiteContacts, { search, pageSize }, search !== '')
  // Goes by the site of the draft, which can differ from the one where the user is now.
  const categories = useCategories(props.draft.site)
  const { isActive: isPersonAsked } = readSetupOption('enableAffectedPerson', setupOptions)
  const { displayCategory } = getServiceRequestConfirmationConfigurations(setupOptions)
  return (
    <Describe
      {...props}
      affectedPerson={
        isPersonAsked
          ? {
              user,
              people: { ...people, data: people.answer?.data },
              onSearch: setSearch,
            }
          : undefined
      }
      categories={displayCategory ? categories : undefined}
    />
  )
}
