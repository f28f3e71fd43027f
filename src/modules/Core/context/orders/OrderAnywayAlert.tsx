/*
 * Shows an alert whose header depends on why the earlier order is unconfirmed. Continuing calls
 * `order`; the other button just cancels.
 */
import { Alert } from '@/components/molecules/Alert/Alert'
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import { CheckoutNotice } from '@/helpers/orders/CheckoutNotice'

/**
 * Limited to two notices, so that the header needs one comparison: what isn't `AWAITED` is
 * `UNKNOWN`.
 */
export type Unconfirmed = typeof CheckoutNotice.AWAITED | typeof CheckoutNotice.UNKNOWN

interface OrderAnywayAlertProps extends LangProps {
  reason: Unconfirmed
  order: () => void
  onDidDismiss: () => void
}

/**
 * The alert is open as long as it is rendered, so the parent has to remove it, for instance in
 * `onDidDismiss`.
 */
const View = ({ reason, order, onDidDismiss, label }: OrderAnywayAlertProps) => (
  <Alert
    isOpen
    header={label(
      reason === CheckoutNotice.AWAITED ? 'Ref: Payment is checked' : 'Ref: Outcome is unknown',
    )}
    buttons={[{ text: label('Continue'), handler: order }, label('cancel')]}
    onDidDismiss={onDidDismiss}
  />
)

/** Asks whether to order although an earlier order may still go through. */
export const OrderAnywayAlert = withModuleLang()(View)
