import { Alert } from '@/components/molecules/Alert/Alert'
import { capitalize } from '@/helpers/languages/capitalize'
import { runtimeKey } from '@/helpers/languages/runtimeKey'
import type { Label } from '@/helpers/languages/types'
import { getOwn } from '@/helpers/records/getOwn'
import { focusFirstMissingField } from './focusFirstMissingField'

interface RequiredFieldsAlertProps {
  show: boolean
  /** The names of the fields, which are also the keys of their texts. */
  missingInfo: string[]
  /** The text keys of fields that have a message of their own. */
  msgCodes?: Record<string, string>
  onDidDismiss: () => void
  label: Label
}

export const RequiredFieldsAlert = ({
  show,
  missingInfo,
  msgCodes = {},
  onDidDismiss,
  label,
}: RequiredFieldsAlertProps) => (
  <Alert
    className="popup-warning"
    isOpen={show && missingInfo.length > 0}
    header={label('Ref: Popup header for missing required fields in a form')}
    message={missingInfo.map(name =>
      label(runtimeKey(getOwn(msgCodes, name) ?? 'Ref: Required field'), {
        replace: { ref: label(runtimeKey(name)) },
      }),
    )}
    buttons={[label('ok', capitalize)]}
    onDidDismiss={() => {
      focusFirstMissingField()
      onDidDismiss()
    }}
  />
)
