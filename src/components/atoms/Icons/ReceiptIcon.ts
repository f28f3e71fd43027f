/*
 * Strokes a torn-edged slip with three text lines; 32 units make it 2rem.
 */
import { createIcon } from './createIcon'

export const ReceiptIcon = createIcon({
  box: [32, 32],
  weight: 2,
  lines:
    'M6 26V5l3.3 2.5L12.7 5 16 7.5 19.3 5l3.4 2.5L26 5v21a2 2 0 0 1-2 2H8a2 2 0 0 1-2-2zM11 13.5h10M11 18h10M11 22.5h5',
})
