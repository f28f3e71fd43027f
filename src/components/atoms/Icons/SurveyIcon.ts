/*
 * Lucide's ClipboardList, hidden from assistive technology until a name is passed.
 */
import { ClipboardList } from 'lucide'
import { createIcon } from './createIcon'
import { withAccessibleIcon } from './withAccessibleIcon'

export const SurveyIcon = withAccessibleIcon(createIcon({ lines: ClipboardList }))
