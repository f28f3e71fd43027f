/*
 * Strokes lucide's QrCode in the text colour, 1.5rem square by default.
 */
import { QrCode } from 'lucide'
import { createIcon } from './createIcon'

export const QrCodeIcon = createIcon({ lines: QrCode })
