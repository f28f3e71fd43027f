import { getTopDialog } from './getTopDialog'

/** What a phone's back button ends first. Says whether there was a dialog. */
export const leaveTopDialog = () => {
  const dialog = getTopDialog()
  dialog?.requestClose()
  return Boolean(dialog)
}
