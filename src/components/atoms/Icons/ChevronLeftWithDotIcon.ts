/*
 * Chevron and dot are filled outlines, so weight has no effect; both centre on y 12.5.
 */
import { createIcon } from './createIcon'

export const ChevronLeftWithDotIcon = createIcon({
  isDirectional: true,
  box: [14, 25],
  paint: 'current',
  solid:
    'M9.74 1.85A1 1 0 0 1 11.26 3.15L3.31 12.5L11.26 21.85A1 1 0 0 1 9.74 23.15L1.24 13.15A1 1 0 0 1 1.24 11.85L9.74 1.85zM11.5 10.9a1.6 1.6 0 1 1 0 3.2 1.6 1.6 0 0 1 0-3.2z',
})
