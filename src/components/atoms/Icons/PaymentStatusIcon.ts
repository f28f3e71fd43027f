/*
 * Strokes a payment card above an open hand; the hand's paths stay unclosed, so they end in round
 * caps.
 */
import { createIcon } from './createIcon'

export const PaymentStatusIcon = createIcon({
  lines:
    'M8 3.5h11A1.5 1.5 0 0 1 20.5 5v6a1.5 1.5 0 0 1-1.5 1.5H8A1.5 1.5 0 0 1 6.5 11V5A1.5 1.5 0 0 1 8 3.5zM6.5 7h14M2.5 15.5H5c1 0 1.8.3 2.5.9l1.2 1.1h4a1.5 1.5 0 0 1 0 3H9.5M14 18.5l4.7-2.6a1.5 1.5 0 0 1 1.6 2.5l-5.6 3.5a4 4 0 0 1-2.5.6L2.5 21.5',
})
