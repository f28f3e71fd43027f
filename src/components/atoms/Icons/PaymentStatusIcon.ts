import { HandCoins } from 'lucide'
import { createIcon } from './createIcon'

export const PaymentStatusIcon = createIcon({ shapes: HandCoins })
