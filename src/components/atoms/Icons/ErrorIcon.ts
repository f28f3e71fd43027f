/*
 * The cross runs against the disc's direction and so becomes a hole; size and paint must both come
 * from outside.
 */
import { createIcon } from './createIcon'
import { withAccessibleIcon } from './withAccessibleIcon'

export const ErrorIcon = withAccessibleIcon(
  createIcon({
    isSizeless: true,
    paint: 'current',
    solid:
      'M12 2a10 10 0 1 1 0 20 10 10 0 0 1 0-20zM13.27 12L16.03 9.24A.9.9 0 0 0 14.76 7.97L12 10.73L9.24 7.97A.9.9 0 0 0 7.97 9.24L10.73 12L7.97 14.76A.9.9 0 0 0 9.24 16.03L12 13.27L14.76 16.03A.9.9 0 0 0 16.03 14.76z',
  }),
)
