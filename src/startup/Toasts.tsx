import { onDemand } from '@/helpers/modules/onDemand'
import { useOnDemand } from '@/helpers/modules/useOnDemand'
import { firstPaint } from '@/helpers/telemetry/firstPaint'

const container = onDemand(async () => {
  await firstPaint()
  const { ToastContainer } = await import('react-toastify')
  return { default: ToastContainer }
})

/** The one place for short messages; those that come before it is there wait for it. */
export const Toasts = () => {
  const { value: ToastContainer } = useOnDemand(container)
  return ToastContainer && <ToastContainer />
}
