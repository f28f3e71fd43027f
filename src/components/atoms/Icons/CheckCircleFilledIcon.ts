import { createIcon } from './createIcon'

export const CheckCircleFilledIcon = createIcon({
  box: [19, 19],
  paint: '#2F3B8B',
  solid: 'M9.500 0a9.500 9.500 0 1 1 0 19 9.500 9.500 0 0 1 0-19z',
})
