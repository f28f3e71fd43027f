/*
 * ErrorFilledIcon with the point above the bar; both are holes in the disc.
 */
import { createIcon } from './createIcon'

export const InformationFilledIcon = createIcon({
  solid:
    'M12 2a10 10 0 1 1 0 20 10 10 0 0 1 0-20zM11 11.3L11 16.7A1 1 0 0 0 13 16.7L13 11.3A1 1 0 0 0 11 11.3zM12 6.3a1.2 1.2 0 1 0 0 2.4 1.2 1.2 0 0 0 0-2.4z',
})
