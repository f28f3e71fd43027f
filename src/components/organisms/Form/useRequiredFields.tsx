import { useState } from 'react'
import { useToggle } from '@/components/hooks/useToggle'
import { runtimeKey } from '@/helpers/languages/runtimeKey'
import type { Label, SharedKey } from '@/helpers/languages/types'
import { checkRequiredFields } from './checkRequiredFields'
import { RequiredFieldsAlert } from './RequiredFieldsAlert'

interface Options<Field extends string, MessageKey extends string> {
  /** By the names of the fields, which are also the keys of their texts. */
  checks: Record<Field, () => boolean>
  /** Where each field has a message of its own. */
  getMessageKey?: (field: Field) => MessageKey
  onNext: () => void
  label: Label<NoInfer<MessageKey> | SharedKey>
}

/** Leads on from a form, or says what is missing: first in an alert, from then on at each field. */
export const useRequiredFields = <Field extends string, MessageKey extends string = never>({
  checks,
  getMessageKey,
  onNext,
  label,
}: Options<Field, MessageKey>) => {
  const [isTold, setIsTold] = useState(false)
  const alert = useToggle()
  const { isValid, missingInfo } = checkRequiredFields(checks)
  const getKey = (field: Field) => getMessageKey?.(field) ?? 'Ref: Required field'
  return {
    isValid,
    getError: (field: Field) =>
      isTold && missingInfo.includes(field)
        ? label(getKey(field), { replace: { ref: label(runtimeKey(field)) } })
        : undefined,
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
