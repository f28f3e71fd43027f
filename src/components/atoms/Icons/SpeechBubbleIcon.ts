import { MessageCircle } from 'lucide'
import { createIcon } from './createIcon'

export const SpeechBubbleIcon = createIcon({ shapes: MessageCircle })
