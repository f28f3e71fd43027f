/*
 * Shows a notice as an alert that is open for as long as it is mounted, so the parent has to take
 * it away in onDidDismiss. The text is looked up by the notice, and the closed case has its own
 * header and button.
 */
import { Alert } from '@/components/molecules/Alert/Alert'
import { focusFirstMissingField } from '@/components/organisms/Form/focusFirstMissingField'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'
import { cartNoticeNamespaces, cartNoticeTexts } from '../../helpers/cartNoticeTexts'
import { CartNotice } from '../../types/CartNotice'

interface CartNoticeAlertProps {
  notice: CartNotice
  /** The chosen one. */
  time: string
  onDidDismiss: () => void
}

const View = ({
  notice,
  time,
  onDidDismiss,
  label,
}: CartNoticeAlertProps & LangProps<'Order', (typeof cartNoticeNamespaces)[number]>) => {
  const isClosed = notice === CartNotice.CLOSED
  return (
    <Alert
      isOpen
      header={label(isClosed ? 'Service unavailable' : 'Ref: notice')}
      message={label(cartNoticeTexts[notice], { replace: { time } })}
      buttons={[label(isClosed ? 'close' : 'Ref: ok')]}
      onDidDismiss={() => {
        // Only a taken time leaves a field to fill in again, so other notices don't move the
        // focus.
        if (notice === CartNotice.TIME_TAKEN) focusFirstMissingField()
        onDidDismiss()
      }}
    />
  )
}

/** Says why nothing was ordered. */
export const CartNoticeAlert = withLang(cartNoticeNamespaces)(View)
