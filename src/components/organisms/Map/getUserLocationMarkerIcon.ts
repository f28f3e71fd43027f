/*
 * Draws a pin with a person in it, a head over shoulders, in a pair of colours.
 */
import { createPin } from './createPin'

const person =
  '<path d="M24 13.25a5.25 5.25 0 1 1 0 10.5 5.25 5.25 0 0 1 0-10.5zM13.5 35c1-5 5.2-7.75 10.5-7.75S33.5 30 34.5 35"/><path stroke-width="2.5" d="M24 32.5h0"/>'

/** Marks where the user is. */
export const getUserLocationMarkerIcon = () =>
  createPin({ body: '--color-tertiary', line: '--color-text-primary', drawing: person })
