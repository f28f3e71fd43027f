/*
 * Takes the default 24 by 24 box, hence 1.5rem each way.
 */
import { Sprout } from 'lucide'
import { createIcon } from './createIcon'

export const AllergenSesameIcon = createIcon({ shapes: Sprout })
