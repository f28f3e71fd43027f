import { Select } from '@/components/atoms/Select/Select'
import { useDelayedText } from '@/components/organisms/SearchBar/useDelayedText'
import type { LangProps } from '@/helpers/languages/types'
import type { RootState } from '@/helpers/store/types'
import { renderAffectedPersonName } from '../../helpers/renderAffectedPersonName'
import type { ServiceRequestDraft } from '../../types/ServiceRequestDraft'
import type { SiteContact } from '../../types/SiteContact'

export interface AffectedPersonProps {
  user: RootState['Core']['user']
  contacts: SiteContact[]
  isSearching: boolean
  onSearch: (name: string) => void
}

interface ViewProps extends AffectedPersonProps {
  value: ServiceRequestDraft['raisedFor']
  onChange: (person: ServiceRequestDraft['raisedFor']) => void
  label: LangProps<'ServiceRequest', 'Describe'>['label']
}

/** For whom the request is: the user, or somebody who is looked up by name. */
export const AffectedPerson = ({
  user,
  contacts,
  isSearching,
  onSearch,
  value,
  onChange,
  label,
}: ViewProps) => {
  const search = useDelayedText('', name => name && onSearch(name), 300)
  const { contactId = '' } = user
  const self = {
    value: contactId,
    label: renderAffectedPersonName({ ...user, isCurrentUser: true }, label),
  }
  const getNoOptionsMessage = ({ inputValue }: { inputValue: string }) => {
    if (isSearching) return label('Loading...')
    return label(inputValue ? 'Ref: No affected person results' : 'Ref: Start typing')
  }
  return (
    <Select
      name="raisedFor"
      label={label('Ref: Affected person')}
      placeholder={label('Please select')}
      value={value.value ? value : self}
      options={contacts.map(({ contactid, firstname, lastname, emailaddress1 }) => ({
        value: contactid,
        label: renderAffectedPersonName(
          {
            firstName: firstname,
            lastName: lastname,
            email: emailaddress1,
            isCurrentUser: contactid === contactId,
          },
          label,
        ),
      }))}
      noOptionsMessage={getNoOptionsMessage}
      onInputChange={search.type}
      onChange={onChange}
    />
  )
}
