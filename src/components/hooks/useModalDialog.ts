import { useEffect, useRef } from 'react'
import { closeOnBackdropTap } from './closeOnBackdropTap'
import { raiseToasts } from './toastLayer'

/** Opens a `dialog` element above the page, and closes it, as `isOpen` says. */
export const useModalDialog = (isOpen: boolean, isDismissable = true) => {
  const dialog = useRef<HTMLDialogElement>(null)
  useEffect(() => {
    if (!isOpen) dialog.current?.close()
    else if (!dialog.current?.open) dialog.current?.showModal()
    raiseToasts()
  }, [isOpen])
  useEffect(() => raiseToasts, [])
  useEffect(() => {
    if (dialog.current && isDismissable) return closeOnBackdropTap(dialog.current)
  }, [isDismissable])
  return dialog
}
