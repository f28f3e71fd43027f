/*
 * Wraps CartIcon to add a name and role; edit the drawing there.
 */
import { CartIcon } from './CartIcon'
import { withAccessibleIcon } from './withAccessibleIcon'

export const ShoppingCartIcon = withAccessibleIcon(CartIcon)
