/*
 * Fills an envelope; the inner outline runs the opposite way and cuts a hole, while flap and dot
 * run with the outer one and stay filled.
 */
import { createIcon } from './createIcon'
import { withAccessibleIcon } from './withAccessibleIcon'

export const MailIcon = withAccessibleIcon(
  createIcon({
    box: [28, 20],
    paint: 'current',
    solid:
      'M3 0h22a3 3 0 0 1 3 3v14a3 3 0 0 1-3 3h-22a3 3 0 0 1-3-3v-14a3 3 0 0 1 3-3zM3 2a1 1 0 0 0-1 1v14a1 1 0 0 0 1 1h22a1 1 0 0 0 1-1v-14a1 1 0 0 0-1-1zM1.45 3.83A1 1 0 0 1 2.55 2.17L14 9.8L25.45 2.17A1 1 0 0 1 26.55 3.83L14.55 11.83A1 1 0 0 1 13.45 11.83L1.45 3.83zM14 13.3a1.7 1.7 0 1 1 0 3.4 1.7 1.7 0 0 1 0-3.4z',
  }),
)
