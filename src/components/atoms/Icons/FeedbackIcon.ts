import { MessageSquareText } from 'lucide'
import { createIcon } from './createIcon'
import { withAccessibleIcon } from './withAccessibleIcon'

export const FeedbackIcon = withAccessibleIcon(
  createIcon({ shapes: MessageSquareText, isSizeless: true }),
)
