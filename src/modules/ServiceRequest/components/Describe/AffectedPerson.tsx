/*
 * Lets the user choose for whom a request is made, starting from themselves. Typed text goes
 * through a delay to onSearch; the caller looks people up and passes the result back as people,
 * from which the options are made. The choice itself is held in the draft, so this component only
 * reports it through onChange.
 */
import { highlightOptionLabel } from '@/components/atoms/Select/highlightOptionLabel'
import { Select } from '@/components/atoms/Select/Select'
import { useDelayedText } from '@/components/organisms/SearchBar/useDelayedText'
import type { Fetched } from '@/components/templates/Loadable/Loadable'
import type { LangProps } from '@/helpers/languages/types'
import type { RootState } from '@/helpers/store/types'
import { markYou } from '../../helpers/markYou'
import { renderAffectedPersonName } from '../../helpers/renderAffectedPersonName'
import type { ServiceRequestDraft } from '../../types/ServiceRequestDraft'
import type { SiteContact } from '../../types/SiteContact'

export interface AffectedPersonProps {
  user: RootState['Core']['user']
  /** Those of the last search. */
  people: Fetched<SiteContact[]>
  onSearch: (name: string) => void
}

interface ViewProps extends AffectedPersonProps {
  /**
   * An empty value inside it means that nobody was chosen, and the user is then displayed.
   */
  value: ServiceRequestDraft['raisedFor']
  onChange: (person: ServiceRequestDraft['raisedFor']) => void
  label: LangProps<'ServiceRequest', 'Describe'>['label']
}

/** For whom the request is: the user, or somebody who is looked up by name. */
export const AffectedPerson = ({
  user,
  people: { data: contacts, hasFailed },
  onSearch,
  value,
  onChange,
  label,
}: ViewProps) => {
  // The delay keeps typing from starting a search at each key. Cleared text ends here, so onSearch
  // never gets an empty name.
  const search = useDelayedText('', name => name && onSearch(name), 300)
  // Also compared with the id of each person found, so that users who find themselves are marked
  // as such.
  const { contactId = '' } = user
  // Only displayed, not written to the draft: a user who never touches the field leaves raisedFor
  // as it was.
  const self = {
    value: contactId,
    label: renderAffectedPersonName({ ...user, isCurrentUser: true }, label),
  }
  // The order of the checks decides. Without input there is nothing to report yet; a failure comes
  // before the contacts; after that, a list that is there but offers nothing means no results, and
  // a missing one means that the search is still running.
  const getNoOptionsMessage = ({ inputValue }: { inputValue: string }) => {
    if (!inputValue) return label('Ref: Start typing')
    if (hasFailed) return label('Ref: Affected person search failed')
    return label(contacts ? 'Ref: No affected person results' : 'Loading...')
  }
  return (
    <Select
      name="raisedFor"
      label={label('Ref: Affected person')}
      placeholder={label('Please select')}
      value={value.value ? value : self}
      options={(contacts ?? []).map(({ contactid, firstname, lastname, emailaddress1 }) => ({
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
      formatOptionLabel={(option, search) =>
        markYou(option.label, label, name =>
          highlightOptionLabel({ ...option, label: name }, search),
        )
      }
      noOptionsMessage={getNoOptionsMessage}
      onInputChange={search.type}
      onChange={onChange}
    />
  )
}
