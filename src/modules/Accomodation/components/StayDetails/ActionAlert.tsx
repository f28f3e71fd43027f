import { Alert } from '@/components/molecules/Alert/Alert'
import { capitalize } from '@/helpers/languages/capitalize'
import { runtimeKey } from '@/helpers/languages/runtimeKey'
import type { LangProps } from '@/helpers/languages/types'
import type { StayAction } from '../../types/StayItem'

interface ActionAlertProps extends Pick<LangProps<'Accomodation', 'StayDetails'>, 'label'> {
  action: StayAction
  isOpen: boolean
  onConfirm: () => void
  onDismiss: () => void
}

/** Asks before something is done, or says why it can't be done now. */
export const ActionAlert = ({
  action: { type, isActive, msgCode, msgParams },
  isOpen,
  onConfirm,
  onDismiss,
  label,
}: ActionAlertProps) => {
  const ok = label('ok', capitalize)
  // The key of the room is dead from then on.
  const destroys = type === 'CheckOut'
  return (
    <Alert
      className="popup-warning"
      isOpen={isOpen}
      header={label(runtimeKey(type))}
      message={label(runtimeKey(msgCode), { replace: msgParams })}
      buttons={isActive ? [label('cancel'), { text: ok, handler: onConfirm, destroys }] : [ok]}
      onDidDismiss={onDismiss}
    />
  )
}
