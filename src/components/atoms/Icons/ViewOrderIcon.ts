/*
 * OrdersIcon's lucide node, but with the default 1.5rem size and no wrapper.
 */
import { ReceiptText } from 'lucide'
import { createIcon } from './createIcon'

export const ViewOrderIcon = createIcon({ lines: ReceiptText })
