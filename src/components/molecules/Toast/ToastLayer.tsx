import { type ReactNode, useEffect } from 'react'
import { createPortal } from 'react-dom'
import { raiseToasts, toastLayer } from '@/components/hooks/toastLayer'

/** Holds the toasts above everything else, whatever opens and closes below. */
export const ToastLayer = ({ children }: { children: ReactNode }) => {
  useEffect(raiseToasts, [])
  return createPortal(children, toastLayer)
}
