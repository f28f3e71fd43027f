import type { ReactNode } from 'react'
import type { ToastOptions, TypeOptions } from 'react-toastify'
import type { IconComponent } from '@/components/atoms/Icons/createIcon'

/** A short notice at the top of the screen, which leaves by itself. */
export const showToast = async (
  type: TypeOptions,
  content: ReactNode,
  Icon: IconComponent,
  options?: ToastOptions,
) => {
  const { toast } = await import('react-toastify')
  toast(content, {
    type,
    icon: <Icon />,
    position: 'top-center',
    autoClose: 2000,
    closeButton: false,
    closeOnClick: false,
    pauseOnHover: false,
    draggable: false,
    ...options,
  })
}
