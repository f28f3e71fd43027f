import { createIcon } from './createIcon'

export const InformationFilledIcon = createIcon({
  solid: 'M12 2a10 10 0 1 1 0 20 10 10 0 0 1 0-20z',
})
