import { ShoppingCart } from 'lucide'
import { createIcon } from './createIcon'
import { withAccessibleIcon } from './withAccessibleIcon'

export const ShoppingCartIcon = withAccessibleIcon(createIcon({ shapes: ShoppingCart }))
