import { createIcon } from './createIcon'
import { withAccessibleIcon } from './withAccessibleIcon'

export const MailIcon = withAccessibleIcon(
  createIcon({
    box: [28, 20],
    paint: 'current',
    solid: 'M2 0h24a2 2 0 0 1 2 2v16a2 2 0 0 1-2 2H2a2 2 0 0 1-2-2V2a2 2 0 0 1 2-2z',
  }),
)
