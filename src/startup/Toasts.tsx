import { useSelector } from 'react-redux'
import { ToastLayer } from '@/components/molecules/Toast/ToastLayer'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import { onDemand } from '@/helpers/modules/onDemand'
import { useOnDemand } from '@/helpers/modules/useOnDemand'
import { firstPaint } from '@/helpers/telemetry/firstPaint'
import { session } from '@/helpers/tokens/session'

const container = onDemand(async () => {
  await firstPaint()
  const { ToastContainer } = await import('react-toastify')
  return { default: ToastContainer }
})

const View = ({ label }: LangProps) => {
  const { value: ToastContainer } = useOnDemand(container)
  const userId = useSelector(() => session.id)
  return (
    ToastContainer && (
      <ToastLayer>
        <ToastContainer
          // A message is for the user who was there when it came.
          key={userId}
          aria-label={`${label('notifications', capitalize)} Alt+T`}
        />
      </ToastLayer>
    )
  )
}

/** Shows all short messages. Those that come before it has loaded wait for it. */
export const Toasts = withModuleLang()(View)
