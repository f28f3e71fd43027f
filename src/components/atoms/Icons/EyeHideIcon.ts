import { EyeOff } from 'lucide'
import { createIcon } from './createIcon'

export const EyeHideIcon = createIcon({ shapes: EyeOff })
