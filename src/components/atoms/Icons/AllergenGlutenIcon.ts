/*
 * Makes the gluten icon from Lucide's ear of wheat.
 */
import { Wheat } from 'lucide'
import { createIcon } from './createIcon'

export const AllergenGlutenIcon = createIcon({ lines: Wheat })
