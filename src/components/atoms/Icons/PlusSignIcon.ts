/*
 * MinusSignIcon's bar plus a vertical one, crossing at 7.5, 7.
 */
import { createIcon } from './createIcon'

export const PlusSignIcon = createIcon({ box: [15, 14], weight: 2, lines: 'M7.5 1v12M1.5 7h12' })
