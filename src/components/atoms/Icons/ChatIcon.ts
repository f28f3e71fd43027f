import { MessagesSquare } from 'lucide'
import { createIcon } from './createIcon'

export const ChatIcon = createIcon({ shapes: MessagesSquare, isSizeless: true })
