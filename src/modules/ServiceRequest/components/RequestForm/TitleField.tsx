/*
 * Renders the required title of a request as a text input. The caller holds the value and gets
 * changes through onChange; an error both marks the input and becomes its status message.
 */
import { Input } from '@/components/atoms/Input/Input'
import { FormFieldWrapper } from '@/components/organisms/Form/FormFieldWrapper'
import type { Label } from '@/helpers/languages/types'

interface TitleFieldProps {
  value: string
  /**
   * An empty string counts as no error.
   */
  error?: string
  onChange: (title: string) => void
  label: Label<'title'>
}

export const TitleField = ({ value, error, onChange, label }: TitleFieldProps) => (
  <FormFieldWrapper>
    <Input
      id="title"
      inputLabel={label('title')}
      required
      value={value}
      hasError={Boolean(error)}
      statusMessage={error}
      onInputChange={onChange}
    />
  </FormFieldWrapper>
)
