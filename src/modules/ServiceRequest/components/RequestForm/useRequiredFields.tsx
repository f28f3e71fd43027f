/*
 * Guards the way on from a form with required fields. The checks run anew on each render and yield
 * isValid and missingInfo; goOn then either calls onNext or opens the alert and switches on the
 * errors at the fields. The caller has to render the returned alert and ask getError for each
 * field.
 */
import { useState } from 'react'
import { useToggle } from '@/components/hooks/useToggle'
import { RequiredFieldsAlert } from '@/components/molecules/RequiredFieldsAlert/RequiredFieldsAlert'
import { checkRequiredFields } from '@/components/organisms/Form/checkRequiredFields'
import type { Label, SharedKey } from '@/helpers/languages/types'

type Message<Field extends string> = `Ref: Required field: ${Field}`

interface Options<Field extends string> {
  checks: Record<Field, () => boolean>
  onNext: () => void
  /**
   * NoInfer leaves it to checks alone to define the field names, so that a label without one of
   * their messages is a type error.
   */
  label: Label<Message<NoInfer<Field>> | SharedKey>
}

/** Leads on from a form, or says what is missing: first in an alert, from then on at each field. */
export const useRequiredFields = <Field extends string>({
  checks,
  onNext,
  label,
}: Options<Field>) => {
  // Is not reset, so a field that is emptied again later shows its error at once.
  const [isTold, setIsTold] = useState(false)
  const alert = useToggle()
  const { isValid, missingInfo } = checkRequiredFields(checks)
  const getKey = (field: Field): Message<Field> => `Ref: Required field: ${field}`
  return {
    isValid,
    // With 'title' missing after a vain try, getError('title') gives the text of 'Ref: Required
    // field: title'.
    getError: (field: Field) =>
      isTold && missingInfo.includes(field) ? label(getKey(field)) : undefined,
    goOn: () => {
      if (isValid) return onNext()
      setIsTold(true)
      alert.toggleOn()
    },
    alert: (
      <RequiredFieldsAlert
        show={alert.state}
        missingInfo={missingInfo}
        msgCodes={Object.fromEntries(missingInfo.map(field => [field, getKey(field)]))}
        onDidDismiss={alert.toggleOff}
        label={label}
      />
    ),
  }
}
