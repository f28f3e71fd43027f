import { ButtonLook } from '@/components/atoms/Button/Button'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'
import { StuckCart } from './StuckCart'

interface OpenOrderProps {
  reason: 'Ref: Outcome is unknown' | 'Ref: Payment is checked' | 'Ref: Payment is open'
  /** Asks again, or leads back to the payment that is open. */
  goOn: () => void
  /** Gives up the payment, where that can be done. */
  giveUp?: () => void
}

const View = ({ reason, goOn, giveUp, label }: OpenOrderProps & LangProps<'Order', 'Cart'>) => (
  <StuckCart
    reason={label(reason)}
    actions={[
      {
        label: giveUp
          ? label('Ref: Go on to payment')
          : label('retry', { textTransform: 'capitalize' }),
        action: goOn,
      },
      ...(giveUp
        ? [{ label: label('Ref: Back to cart'), look: ButtonLook.SECONDARY, action: giveUp }]
        : []),
    ]}
  />
)

/** Says why the cart can't be changed: it may be ordered already. */
export const OpenOrder = withLang(['Cart'])(View)
