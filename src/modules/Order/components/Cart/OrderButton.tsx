import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'
import { getCartTotals } from '../../helpers/cart/getCartTotals'
import type { OrderDraft } from '../../types/OrderDraft'
import { PaymentModality } from '../../types/PaymentModality'
import { PriceWithDiscount } from '../PriceWithDiscount/PriceWithDiscount'
import styles from './Cart.module.css'
import { getPaymentText } from './getPaymentText'

interface OrderButtonProps {
  /** How many things are ordered. */
  count: number
  draft?: OrderDraft
  currency?: string
  /** The cart could not be priced. */
  hasFailed: boolean
  onRetry: () => void
  payment: PaymentModality
  isOrdering: boolean
  /** All is chosen that has to be. Otherwise the button says what is not. */
  isReady: boolean
  order: () => void
}

const View = ({
  count,
  draft,
  currency,
  hasFailed,
  onRetry,
  payment,
  isOrdering,
  isReady,
  order,
  label,
  languageCode,
}: OrderButtonProps & LangProps<'Order', 'Cart'>) => {
  if (hasFailed) {
    return (
      <div>
        <p role="alert" className={`bodySDefault ${styles.hint}`}>
          {label('Ref: No total')}
        </p>
        <Button fullWidth onClick={onRetry}>
          {label('retry', capitalize)}
        </Button>
      </div>
    )
  }
  return (
    <Button
      fullWidth
      look={isReady ? ButtonLook.PRIMARY : ButtonLook.INACTIVE}
      loading={!draft || isOrdering}
      affix={draft && payment === PaymentModality.PayNow ? `${count}` : undefined}
      suffix={
        draft && (
          <PriceWithDiscount
            {...getCartTotals(draft)}
            languageCode={languageCode}
            currency={currency}
          />
        )
      }
      onClick={order}
    >
      {label(getPaymentText(payment))}
    </Button>
  )
}

/** Orders the cart. One that could not be priced needs another try first. */
export const OrderButton = withLang(['Cart'])(View)
