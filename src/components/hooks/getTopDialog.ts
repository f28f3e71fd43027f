/**
 * Finds the open dialog that stands last in the document, whichever was opened last; undefined
 * when none is open.
 */
export const getTopDialog = () =>
  [...document.querySelectorAll<HTMLDialogElement>('dialog[open]')].at(-1)
