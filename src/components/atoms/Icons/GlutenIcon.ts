import { Wheat } from 'lucide'
import { createIcon } from './createIcon'

export const GlutenIcon = createIcon({ lines: Wheat })
