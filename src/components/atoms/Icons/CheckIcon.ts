import { Check } from 'lucide'
import { createIcon } from './createIcon'

export const CheckIcon = createIcon({ shapes: Check })
