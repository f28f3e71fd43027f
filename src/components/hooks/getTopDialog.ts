export const getTopDialog = () =>
  [...document.querySelectorAll<HTMLDialogElement>('dialog:modal')].at(-1)
