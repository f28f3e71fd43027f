import { createIcon } from './createIcon'
import { withAccessibleIcon } from './withAccessibleIcon'

export const ErrorIcon = withAccessibleIcon(
  createIcon({
    isSizeless: true,
    paint: 'current',
    solid: 'M12 2a10 10 0 1 1 0 20 10 10 0 0 1 0-20z',
  }),
)
