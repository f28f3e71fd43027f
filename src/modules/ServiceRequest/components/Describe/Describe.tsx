/*
 * Shows the step in which the user describes a new request: phone number, affected person,
 * category, title and description. The draft is the caller's; each field reports its own key
 * through onChange. useRequiredFields holds the checks and is shared with RequestForm, while the
 * fields built here fetch their own error from it. Person and category exist only where the caller
 * passes affectedPerson and categories.
 */
import { Input } from '@/components/atoms/Input/Input'
import { InputType } from '@/components/atoms/Input/InputType'
import { Notification } from '@/components/molecules/Notification/Notification'
import { FormFieldWrapper } from '@/components/organisms/Form/FormFieldWrapper'
import { useRequiredFields } from '@/components/organisms/Form/useRequiredFields'
import type { Fetched } from '@/components/templates/Loadable/Loadable'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'
import { getPlaceName } from '../../helpers/getPlaceName'
import { hasId } from '../../helpers/hasId'
import type { ServiceRequestDraft } from '../../types/ServiceRequestDraft'
import type { ServiceRequestType } from '../../types/ServiceRequestType'
import { CategoryField } from '../RequestForm/CategoryField'
import { RequestForm } from '../RequestForm/RequestForm'
import { TitleField } from '../RequestForm/TitleField'
import { AffectedPerson, type AffectedPersonProps } from './AffectedPerson'

interface DescribeProps {
  draft: ServiceRequestDraft
  /**
   * Gets one changed field at a time, for example { title: 'Broken lamp' }, so the rest of the
   * draft has to be kept by whoever merges it.
   */
  onChange: (changes: Partial<ServiceRequestDraft>) => void
  /** Absent where a request is always the user's own. */
  affectedPerson?: AffectedPersonProps
  /** Absent where a request has none. */
  categories?: Fetched<ServiceRequestType[]>
  onNext: () => void
}

const View = ({
  draft,
  onChange,
  affectedPerson,
  categories,
  onNext,
  label,
}: DescribeProps & LangProps<'ServiceRequest', 'Describe'>) => {
  // The description is not taken up by a field below; RequestForm gets the whole draft and
  // onChange instead.
  const { phoneNumber, raisedFor, category, title, description } = draft
  // Phone number and person have no check and may stay empty: without a chosen person, the field
  // displays the user.
  const required = useRequiredFields({
    checks: {
      // Spaces alone don't count: '  ' is trimmed to '' and fails, as it does for the description.
      title: () => title.trim() !== '',
      // Without categories the field isn't shown, so it must not hold the user up. Otherwise the
      // chosen one has to be in the list. While that is loading, an empty list is searched
      // instead, so a category kept in the draft isn't accepted unseen.
      category: () => !categories || hasId(categories.data ?? [], category),
      description: () => description.trim() !== '',
    },
    // Turns the name of a check into a label key: title becomes 'Ref: Required field: title'. A
    // new check therefore needs a text under its own name. The const assertion keeps the exact
    // keys in the type, so that they can be matched against the known labels.
    getMessageKey: field => `Ref: Required field: ${field}` as const,
    onNext,
    label,
  })
  // Used for category and title, whose errors appear right at the field.
  const { getError } = required

  return (
    <RequestForm
      draft={draft}
      onChange={onChange}
      required={required}
      intro={<Notification title={label('Location')}>{getPlaceName(draft)}</Notification>}
      label={label}
    >
      <FormFieldWrapper>
        <Input
          id="phoneNumber"
          inputLabel={label('phone_number')}
          inputType={InputType.TEL}
          inputMode="tel"
          autoComplete="tel"
          maxLength={24}
          value={phoneNumber}
          onInputChange={value => onChange({ phoneNumber: value })}
        />
      </FormFieldWrapper>
      {affectedPerson && (
        <FormFieldWrapper>
          <AffectedPerson
            {...affectedPerson}
            value={raisedFor}
            onChange={person => onChange({ raisedFor: person })}
            label={label}
          />
        </FormFieldWrapper>
      )}
      {categories && (
        <CategoryField
          categories={categories}
          value={category}
          placeholder={label('Please select')}
          error={getError('category')}
          onChange={value => onChange({ category: value })}
          label={label}
        />
      )}
      <TitleField
        value={title}
        error={getError('title')}
        onChange={value => onChange({ title: value })}
        label={label}
      />
    </RequestForm>
  )
}

export const Describe = withLang(['Describe'])(View)
