/*
 * Asks before the cart is emptied. The parent holds the open state and both callbacks.
 */
import { Alert } from '@/components/molecules/Alert/Alert'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'

interface ClearCartAlertProps {
  isOpen: boolean
  /**
   * Runs when the alert is dismissed and has to set isOpen back to false, or the alert would stay
   * open for the parent.
   */
  onClose: () => void
  clearCart: () => void
}

const View = ({
  isOpen,
  onClose,
  clearCart,
  label,
}: ClearCartAlertProps & LangProps<'Order', 'Cart' | 'MenuCartActions'>) => (
  <Alert
    isOpen={isOpen}
    header={label('Ref: Clear cart')}
    message={label('Ref: All dishes are removed')}
    buttons={[
      label('Ref: cancel'),
      { text: label('Ref: Clear cart'), handler: clearCart, destroys: true },
    ]}
    onDidDismiss={onClose}
  />
)

export const ClearCartAlert = withLang(['Cart', 'MenuCartActions'])(View)
