/*
 * Shows the current cart as a button, with the number of items before its text and the price after
 * it, and leads to the cart page when clicked.
 */
import { Button } from '@/components/atoms/Button/Button'
import { useCurrency } from '@/helpers/core/useCurrency'
import { getLanguageCode } from '@/helpers/languages/getLanguageCode'
import { appHistory } from '@/helpers/navigation/appHistory'
import { PriceWithDiscount } from '../../components/PriceWithDiscount/PriceWithDiscount'
import { pagePaths } from '../../config'
import { getCartTotals } from '../../helpers/cart/getCartTotals'
import { getMenuItemQuantity } from '../../helpers/cart/getMenuItemQuantity'
import { useCurrentCart } from './useCurrentCart'
import { useOrderDraft } from './useOrderDraft'

interface ViewCartButtonContainerProps {
  /** False keeps the user on the page, which says why. */
  validate?: () => boolean
  children: string
}

/** Leads to the cart, and says what is in it. */
export const ViewCartButtonContainer = ({
  validate = () => true,
  children,
}: ViewCartButtonContainerProps) => {
  const currency = useCurrency()
  const cart = useCurrentCart()
  // Without a draft the price gets no totals, just language and currency.
  const { draft } = useOrderDraft()
  // Comes after the hooks, which React needs in the same order at each render.
  if (!cart) return null
  // `validate` runs at the click, not while rendering, and a false answer leaves the history
  // untouched.
  return (
    <Button
      fullWidth
      affix={`${getMenuItemQuantity(cart.menuPortionItems)}`}
      suffix={
        <PriceWithDiscount
          {...(draft && getCartTotals(draft))}
          languageCode={getLanguageCode()}
          currency={currency}
        />
      }
      onClick={() => validate() && appHistory.push(pagePaths.Cart)}
    >
      {children}
    </Button>
  )
}
