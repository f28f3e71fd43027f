import { createPin } from './createPin'
import { shopFront } from './shopFront'

/** Marks a place that can be chosen. */
export const getInactiveMarkerIcon = () =>
  createPin({
    body: '--color-primary-ultralight',
    line: '--color-text-primary',
    pointerRadius: 4,
    drawing: shopFront,
  })
