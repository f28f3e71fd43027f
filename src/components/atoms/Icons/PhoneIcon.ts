/*
 * Strokes a handset with two signal arcs. Being sizeless, the 32-unit box sets the viewBox alone;
 * weight 2 there equals 1.5 on 24 units.
 */
import { createIcon } from './createIcon'
import { withAccessibleIcon } from './withAccessibleIcon'

export const PhoneIcon = withAccessibleIcon(
  createIcon({
    box: [32, 32],
    isSizeless: true,
    weight: 2,
    lines:
      'M9 5h3.2a1.5 1.5 0 0 1 1.46 1.13l1.1 4.3a1.5 1.5 0 0 1-.5 1.5L12 13.8a15 15 0 0 0 6.2 6.2l1.87-2.26a1.5 1.5 0 0 1 1.5-.5l4.3 1.1A1.5 1.5 0 0 1 27 19.8V23a4 4 0 0 1-4 4C13 27 5 19 5 9a4 4 0 0 1 4-4zM19 5a8 8 0 0 1 8 8M19 9.5a3.5 3.5 0 0 1 3.5 3.5',
  }),
)
