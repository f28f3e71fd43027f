import { MessageSquarePlus } from 'lucide'
import { createIcon } from './createIcon'

export const CommentIcon = createIcon({ shapes: MessageSquarePlus })
