/*
 * Lucide's PanelTop, exposed as an image once a name is passed.
 */
import { PanelTop } from 'lucide'
import { createIcon } from './createIcon'
import { withAccessibleIcon } from './withAccessibleIcon'

export const ContentPageIcon = withAccessibleIcon(createIcon({ lines: PanelTop }))
