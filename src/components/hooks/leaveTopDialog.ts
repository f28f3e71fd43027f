import { getTopDialog } from './getTopDialog'

/** What a phone's back button ends first. Says whether there was a dialog. */
export const leaveTopDialog = () => {
  const dialog = getTopDialog()
  // Its own `requestClose` came late to phones.
  if (dialog?.dispatchEvent(new Event('cancel', { cancelable: true }))) dialog.close()
  return Boolean(dialog)
}
