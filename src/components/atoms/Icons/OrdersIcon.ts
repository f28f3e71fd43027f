/*
 * ViewOrderIcon's lucide node, but without its own size and with an accessible name.
 */
import { ReceiptText } from 'lucide'
import { createIcon } from './createIcon'
import { withAccessibleIcon } from './withAccessibleIcon'

export const OrdersIcon = withAccessibleIcon(createIcon({ isSizeless: true, lines: ReceiptText }))
