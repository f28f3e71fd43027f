import { fillPath } from '@/helpers/navigation/fillPath'
import { pagePaths } from '../config'

/** The page of a dish, or of a line of the cart. */
export const getProductPath = (kind: 'menuItem' | 'cartItem', id: string) =>
  fillPath(pagePaths.ProductDetails, { class: kind, id })
