import { ShoppingCart } from 'lucide'
import { createIcon } from './createIcon'

export const CartIcon = createIcon({ shapes: ShoppingCart })
