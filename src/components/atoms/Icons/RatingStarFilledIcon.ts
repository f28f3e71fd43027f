import { createIcon } from './createIcon'

export const RatingStarFilledIcon = createIcon({
  solid: 'M12 2l3 6.500 7 .8-5.200 4.800 1.400 7L12 17.500l-6.200 3.600 1.400-7L2 9.300l7-.8z',
})
