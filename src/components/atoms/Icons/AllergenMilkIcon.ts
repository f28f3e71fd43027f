/*
 * Makes the milk icon from Lucide's picture of the same name.
 */
import { Milk } from 'lucide'
import { createIcon } from './createIcon'

export const AllergenMilkIcon = createIcon({ lines: Milk })
