/*
 * Makes the alcohol icon from Lucide's wine glass.
 */
import { Wine } from 'lucide'
import { createIcon } from './createIcon'

export const AllergenAlcoholIcon = createIcon({ lines: Wine })
