import { createIcon } from './createIcon'

export const LocationPinIcon = createIcon({
  lines: 'M12 21.5c4.5-4 7-7.7 7-11.2a7 7 0 0 0-14 0c0 3.500 2.500 7.200 7 11.200z',
})
