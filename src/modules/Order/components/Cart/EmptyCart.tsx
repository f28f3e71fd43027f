import { EmptyIllustration } from '@/components/atoms/Illustrations/EmptyIllustration'
import type { LangProps } from '@/helpers/languages/types'
import type { Checkout } from '@/modules/Core/context/orders/Checkout'
import { EmptyCartPage } from '@/modules/Core/context/orders/EmptyCartPage'
import { pagePaths } from '../../config'
import { withLang } from '../../context/withLang'

interface EmptyCartProps extends LangProps<'Order', 'Cart'> {
  checkout: Checkout
  /** There was a cart, for a day that is over. */
  hasEnded: boolean
}

const View = ({ label, languageCode, ...cart }: EmptyCartProps) => (
  <EmptyCartPage
    {...cart}
    pageTitle={label('Ref: Page title')}
    img={<EmptyIllustration />}
    title={label('Ref: The cart is empty')}
    start={{ label: label('Ref: Start shopping'), path: pagePaths.Module }}
  />
)

/** The cart as long as there is none. */
export const EmptyCart = withLang(['Cart'])(View)
