/*
 * Shows the page of a cart without dishes, with a button that leads to the products. The texts
 * come from the CartPage labels, while the checkout and whether the day has passed are handed
 * through to the shared page.
 */
import { PickupIllustration } from '@/components/atoms/Illustrations/PickupIllustration'
import type { LangProps } from '@/helpers/languages/types'
import type { Checkout } from '@/modules/Core/context/orders/Checkout'
import { EmptyCartPage } from '@/modules/Core/context/orders/EmptyCartPage'
import { pagePaths } from '../../config'
import { withLang } from '../../context/withLang'

interface EmptyCartProps extends LangProps<'Shop', 'CartPage'> {
  checkout: Checkout
  /** Its day has passed. */
  hasEnded: boolean | undefined
}

/**
 * The label function and the language code are taken out here, so that the spread passes on just
 * what the shared page is given by the parent.
 */
const View = ({ label, languageCode, ...cart }: EmptyCartProps) => (
  <EmptyCartPage
    {...cart}
    pageTitle={label('Ref: Page title')}
    img={<PickupIllustration />}
    title={label('The cart is empty.')}
    start={{ label: label('Start shopping'), path: pagePaths.ProductsList }}
  />
)

export const EmptyCart = withLang(['CartPage'])(View)
