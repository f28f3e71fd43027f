import { Minus } from 'lucide'
import { createIcon } from './createIcon'

export const MinusSignIcon = createIcon({ lines: Minus })
