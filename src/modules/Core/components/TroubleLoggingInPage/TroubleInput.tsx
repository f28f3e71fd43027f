/*
 * Draws the input for one field of the trouble form, chosen by the field's name. Geography becomes
 * a select and reports each choice to its parent, email and phone get inputs of their own, and the
 * others share a plain text input. The texts come from a table, so that a new plain field needs an
 * entry there and no new branch.
 */
import type { Control } from 'react-hook-form'
import { EmailInput } from '@/components/molecules/FormInput/EmailInput'
import { FormInput } from '@/components/molecules/FormInput/FormInput'
import { FormSelect } from '@/components/molecules/FormInput/FormSelect'
import { PhoneInput } from '@/components/molecules/FormInput/PhoneInput'
import { requiredFieldRule } from '@/helpers/forms/requiredFieldRule'
import type { Label, TextKey } from '@/helpers/languages/types'
import type { Geography } from '@/helpers/store/sharedReducer'
import type { TroubleField } from '../../config/troubleLoggingInConfig'

type Key = TextKey<'Core', 'TroubleLoggingInPage'>
/**
 * Every field has a string as its value, the geography its code.
 */
export type TroubleValues = Record<TroubleField, string>

interface FieldDescription {
  name: Key
  placeholder?: Key
  note?: Key
  autoComplete?: string
}

/**
 * Geography is left out because it is drawn before this table is read. For each other TroubleField
 * the type demands an entry, so a forgotten one fails to compile.
 */
const fields: Record<Exclude<TroubleField, 'geography'>, FieldDescription> = {
  fullName: { name: 'Ref: Full name', autoComplete: 'name' },
  email: { name: 'Email' },
  phone: { name: 'Mobile phone' },
  company: { name: 'Company', note: 'Ref: Company field note', autoComplete: 'organization' },
  city: {
    name: 'Location',
    placeholder: 'Ref: Location field placeholder',
    note: 'Ref: Location field note',
  },
  whatVillage: { name: 'Ref: What village are you staying at?' },
  employer: { name: 'Ref: Who is your employer?' },
  comment: {
    name: 'Comment',
    placeholder: 'Ref: Comment field placeholder',
    note: 'Ref: Comment field note',
  },
}

interface TroubleInputProps {
  name: TroubleField
  required: boolean
  control: Control<TroubleValues>
  geographies: Geography[]
  /**
   * Called in addition to the form's own handling, with the code and not the name.
   */
  onGeographyChange: (geoCode: string) => void
  label: Label<Key>
}

export const TroubleInput = ({
  name,
  required,
  control,
  geographies,
  onGeographyChange,
  label,
}: TroubleInputProps) => {
  // Returning here also narrows the type of name, without which the lookup in fields below would
  // not compile.
  if (name === 'geography') {
    return (
      <FormSelect
        control={control}
        name={name}
        label={label('Ref: Geography')}
        placeholder={label('Please select')}
        options={geographies.map(geography => ({ value: geography.code, label: geography.name }))}
        rules={required ? requiredFieldRule(label('Region'), label) : undefined}
        onChange={({ value }) => onGeographyChange(value)}
      />
    )
  }

  const { name: text, placeholder, note, autoComplete } = fields[name]
  // Shared by the three inputs below. Email and phone take required as a flag, while the plain
  // input needs it turned into a rule. Placeholder, note and autoComplete reach the plain input
  // alone, so adding them to the email or phone entry would have no effect.
  const field = { control, name, inputLabel: label(text) }
  if (name === 'email') return <EmailInput {...field} required={required} labelFunc={label} />
  if (name === 'phone') return <PhoneInput {...field} required={required} labelFunc={label} />
  return (
    <FormInput
      {...field}
      placeholder={placeholder && label(placeholder)}
      inputMsg={note && label(note)}
      autoComplete={autoComplete}
      rules={required ? requiredFieldRule(label(text), label) : undefined}
    />
  )
}
