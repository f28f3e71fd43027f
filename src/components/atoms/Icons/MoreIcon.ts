import { LayoutGrid } from 'lucide'
import { createIcon } from './createIcon'

export const MoreIcon = createIcon({ shapes: LayoutGrid })
