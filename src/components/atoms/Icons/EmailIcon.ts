/*
 * Strokes lucide's Mail; MailIcon is a separate, filled drawing with its own box.
 */
import { Mail } from 'lucide'
import { createIcon } from './createIcon'

export const EmailIcon = createIcon({ lines: Mail })
