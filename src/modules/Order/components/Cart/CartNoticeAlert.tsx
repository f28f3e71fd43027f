import { Alert } from '@/components/molecules/Alert/Alert'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'
import type { CartNotice } from '../../types/CartNotice'
import { cartNoticeTexts } from '../CheckoutOutcome/cartNoticeTexts'

interface CartNoticeAlertProps {
  notice: CartNotice
  onDidDismiss: () => void
}

const View = ({
  notice,
  onDidDismiss,
  label,
}: CartNoticeAlertProps & LangProps<'Order', 'Cart'>) => (
  <Alert
    isOpen
    header={label('Ref: notice')}
    message={label(cartNoticeTexts[notice])}
    buttons={[label('Ref: ok')]}
    onDidDismiss={onDidDismiss}
  />
)

/** Says why nothing was ordered. */
export const CartNoticeAlert = withLang(['Cart'])(View)
