import { createPin } from './createPin'
import { shopFront } from './shopFront'

/** Marks the chosen place. */
export const getActiveMarkerIcon = () =>
  createPin({ body: '--color-text-primary', line: '--color-white', drawing: shopFront })
