import { createIcon } from './createIcon'

export const MoreHorizontalIcon = createIcon({
  dots: [
    [5, 12, 1.5],
    [12, 12, 1.5],
    [19, 12, 1.5],
  ],
})
