/**
 * Some phones don't know `closedby="any"`. A press that began inside the dialog, as when a text is
 * selected, is no tap on the backdrop.
 */
export const closeOnBackdropTap = (dialog: HTMLDialogElement) => {
  let pressed: EventTarget | null = null
  dialog.onpointerdown = ({ target }) => {
    pressed = target
  }
  dialog.onclick = ({ target }) => {
    if (target === dialog && pressed === dialog) dialog.close()
  }
  return () => {
    dialog.onpointerdown = dialog.onclick = null
  }
}
