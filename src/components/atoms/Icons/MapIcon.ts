import { createIcon } from './createIcon'

export const MapIcon = createIcon({
  lines: 'M3 6l6-2.500 6 2.500 6-2.500v15L15 21l-6-2.500L3 21zM9 3.500v15M15 6v15',
})
