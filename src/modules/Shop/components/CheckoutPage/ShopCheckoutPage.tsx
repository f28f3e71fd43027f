import { ButtonLook } from '@/components/atoms/Button/Button'
import { PickupIllustration } from '@/components/atoms/Illustrations/PickupIllustration'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'

interface ShopCheckoutPageProps extends LangProps<'Shop', 'CheckoutPage'> {
  isChecking: boolean
  /** The back end says that nobody has paid so far. */
  isUnpaid: boolean
  onRetry: () => void
  onContinue: () => void
  onLeave: () => void
}

const View = ({
  isChecking,
  isUnpaid,
  onRetry,
  onContinue,
  onLeave,
  label,
}: ShopCheckoutPageProps) => (
  <NoticePage
    pageTitle={label('Ref: Page title')}
    img={<PickupIllustration />}
    content={label(isUnpaid ? 'Ref: Payment is open' : 'Ref: Payment is checked')}
    actions={
      isUnpaid
        ? [
            { label: label('Ref: Go on to payment'), action: onContinue },
            { label: label('Ref: Back to cart'), look: ButtonLook.SECONDARY, action: onLeave },
          ]
        : [
            {
              label: label('retry', { textTransform: 'capitalize' }),
              loading: isChecking,
              action: onRetry,
            },
          ]
    }
  />
)

/** Says how far the payment of an order is. Until it has ended, the cart stays as it is. */
export const ShopCheckoutPage = withLang(['CheckoutPage'])(View)
