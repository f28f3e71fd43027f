import { ReceiptText } from 'lucide'
import { createIcon } from './createIcon'

export const ReceiptIcon = createIcon({ shapes: ReceiptText, box: [32, 32], weight: 2 })
