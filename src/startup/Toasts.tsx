import { ToastLayer } from '@/components/molecules/Toast/ToastLayer'
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import { onDemand } from '@/helpers/modules/onDemand'
import { useOnDemand } from '@/helpers/modules/useOnDemand'
import { firstPaint } from '@/helpers/telemetry/firstPaint'

const container = onDemand(async () => {
  await firstPaint()
  const { ToastContainer } = await import('react-toastify')
  return { default: ToastContainer }
})

const View = ({ label }: LangProps) => {
  const { value: ToastContainer } = useOnDemand(container)
  return (
    ToastContainer && (
      <ToastLayer>
        <ToastContainer aria-label={label('notifications', { textTransform: 'capitalize' })} />
      </ToastLayer>
    )
  )
}

/** Shows all short messages. Those that come before it has loaded wait for it. */
export const Toasts = withModuleLang()(View)
