import { createIcon } from './createIcon'

export const ChevronLeftWithDotIcon = createIcon({
  box: [14, 25],
  paint: 'current',
  solid: 'M12 0 0 12.500 12 25z',
})
