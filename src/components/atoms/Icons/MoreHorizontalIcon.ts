import { Ellipsis } from 'lucide'
import { createIcon } from './createIcon'

export const MoreHorizontalIcon = createIcon({ shapes: Ellipsis })
