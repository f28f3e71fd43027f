import { sentimentTypes } from '@/modules/Feedback/config/sentimentTypes'
import type { FollowUpDraft } from '../types/FollowUpDraft'

/** Who is fully satisfied is asked nothing more. */
export const hasDetailedPart = ({ generalSentiment }: FollowUpDraft['ratings']) =>
  generalSentiment !== undefined && generalSentiment.id !== sentimentTypes.at(-1)?.id
