/** What a phone's back button ends first. Says whether there was a dialog. */
export const leaveTopDialog = () => {
  const dialog = [...document.querySelectorAll<HTMLDialogElement>('dialog:modal')].at(-1)
  dialog?.requestClose()
  return Boolean(dialog)
}
