/*
 * The tick runs against the circle's direction, so the nonzero fill rule leaves it as a hole.
 */
import { createIcon } from './createIcon'

export const CheckCircleFilledIcon = createIcon({
  box: [19, 19],
  paint: '#2F3B8B',
  solid:
    'M9.5 0a9.5 9.5 0 1 1 0 19 9.5 9.5 0 0 1 0-19zM4.73 10.57L7.63 13.47A.95.95 0 0 0 9.01 13.44L14.51 7.34A.95.95 0 0 0 13.09 6.06L8.26 11.42L6.07 9.23A.95.95 0 0 0 4.73 10.57z',
})
