import { House } from 'lucide'
import { createIcon } from './createIcon'

export const HomeIcon = createIcon({ shapes: House })
