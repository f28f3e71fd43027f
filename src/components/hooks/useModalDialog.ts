import { useEffect, useRef } from 'react'

/** Opens a `dialog` element above the page, and closes it, as `isOpen` says. */
export const useModalDialog = (isOpen: boolean) => {
  const dialog = useRef<HTMLDialogElement>(null)
  useEffect(() => {
    if (!isOpen) dialog.current?.close()
    else if (!dialog.current?.open) dialog.current?.showModal()
  }, [isOpen])
  return dialog
}
