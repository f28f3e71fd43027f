/*
 * Bar and point run against the disc's direction, which cuts them out as holes.
 */
import { createIcon } from './createIcon'

export const ErrorFilledIcon = createIcon({
  solid:
    'M12 2a10 10 0 1 1 0 20 10 10 0 0 1 0-20zM11 7.3L11 12.7A1 1 0 0 0 13 12.7L13 7.3A1 1 0 0 0 11 7.3zM12 15.3a1.2 1.2 0 1 0 0 2.4 1.2 1.2 0 0 0 0-2.4z',
})
