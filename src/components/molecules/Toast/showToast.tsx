import type { ReactNode } from 'react'
import type { ToastOptions, TypeOptions } from 'react-toastify'
import type { IconComponent } from '@/components/atoms/Icons/createIcon'

/** A short notice at the top of the screen, which leaves by itself; a failure can be read first. */
export const showToast = async (
  type: TypeOptions,
  content: ReactNode,
  Icon: IconComponent,
  options?: ToastOptions,
) => {
  const { toast } = await import('react-toastify')
  const isFailure = type === 'error'
  toast(content, {
    type,
    icon: <Icon className="icon_current" />,
    position: 'top-center',
    autoClose: isFailure ? 8000 : 2000,
    closeButton: false,
    // Hides it only from screen readers, to which its name says nothing: toasts.css shows it.
    hideProgressBar: true,
    closeOnClick: isFailure,
    pauseOnHover: isFailure,
    draggable: false,
    ...options,
  })
}
