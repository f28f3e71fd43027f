import { List } from 'lucide'
import { createIcon } from './createIcon'

export const ListIcon = createIcon({ shapes: List })
