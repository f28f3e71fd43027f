/*
 * Strokes lucide's CircleQuestionMark node data on the default 24-unit grid.
 */
import { CircleQuestionMark } from 'lucide'
import { createIcon } from './createIcon'

export const FaqIcon = createIcon({ lines: CircleQuestionMark })
