/*
 * Makes the celery icon from Lucide's leaf, passed as `shapes`, not `lines`.
 */
import { LeafyGreen } from 'lucide'
import { createIcon } from './createIcon'

export const AllergenCeleryIcon = createIcon({ shapes: LeafyGreen })
