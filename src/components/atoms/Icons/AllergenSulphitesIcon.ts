/*
 * Leaves box unset, so width and height default to 1.5rem.
 */
import { TestTube } from 'lucide'
import { createIcon } from './createIcon'

export const AllergenSulphitesIcon = createIcon({ shapes: TestTube })
