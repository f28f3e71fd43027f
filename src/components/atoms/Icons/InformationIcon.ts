/*
 * Strokes lucide's Info; InformationFilledIcon is a separate drawing of our own.
 */
import { Info } from 'lucide'
import { createIcon } from './createIcon'

export const InformationIcon = createIcon({ lines: Info })
