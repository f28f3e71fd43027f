/*
 * Strokes lucide's ShoppingBag node data on the default 24 by 24 grid.
 */
import { ShoppingBag } from 'lucide'
import { createIcon } from './createIcon'

export const ShoppingBagIcon = createIcon({ lines: ShoppingBag })
