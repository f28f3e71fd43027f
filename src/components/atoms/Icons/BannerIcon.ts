/*
 * Fills a corner shape that needs both a size and a paint from outside.
 */
import { createIcon } from './createIcon'

export const BannerIcon = createIcon({
  box: [48, 46],
  isSizeless: true,
  paint: 'current',
  solid: 'M8 0h40L0 46V8a8 8 0 0 1 8-8z',
})
