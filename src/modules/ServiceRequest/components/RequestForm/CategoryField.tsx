/*
 * Renders the required choice of a request category as a select, with an option for each fetched
 * request type. An option's value is the type's id while its text is the translated name, so what
 * reaches onChange is an id. Until there is data the select is disabled and has no options; if
 * reading has failed as well, a notification with a retry appears beneath it.
 */
import { Select } from '@/components/atoms/Select/Select'
import { RetryNotification } from '@/components/molecules/Notification/RetryNotification'
import { FormFieldWrapper } from '@/components/organisms/Form/FormFieldWrapper'
import type { Fetched } from '@/components/templates/Loadable/Loadable'
import { capitalize } from '@/helpers/languages/capitalize'
import { runtimeKey } from '@/helpers/languages/runtimeKey'
import type { Label } from '@/helpers/languages/types'
import type { ServiceRequestType } from '../../types/ServiceRequestType'

interface CategoryFieldProps {
  categories: Fetched<ServiceRequestType[]>
  /**
   * The id of a request type, not its name.
   */
  value: string
  placeholder: string
  /**
   * Marks the select as wrong whenever it is defined, even if empty.
   */
  error?: string
  onChange: (category: string) => void
  label: Label<'Ref: Request category'>
}

export const CategoryField = ({
  categories: { data, hasFailed, onRetry },
  value,
  placeholder,
  error,
  onChange,
  label,
}: CategoryFieldProps) => (
  <>
    <FormFieldWrapper>
      <Select
        name="category"
        label={label('Ref: Request category', capitalize)}
        placeholder={placeholder}
        required
        disabled={!data}
        options={(data ?? []).map(({ id, name }) => ({
          value: id,
          label: label(runtimeKey(name)),
        }))}
        value={value}
        hasError={error !== undefined}
        message={error}
        onChange={option => onChange(option.value)}
      />
    </FormFieldWrapper>
    {!data && hasFailed && (
      <FormFieldWrapper>
        <RetryNotification onRetry={onRetry} />
      </FormFieldWrapper>
    )}
  </>
)
