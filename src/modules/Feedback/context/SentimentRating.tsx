import type { ComponentProps } from 'react'
import { RatingStar } from '@/components/atoms/RatingStar/RatingStar'
import { sentimentTypes } from '../config/sentimentTypes'
import type { Sentiment } from '../types/FeedbackBody'

interface SentimentRatingProps extends Omit<ComponentProps<typeof RatingStar>, 'value'> {
  value?: Sentiment
}

/** A question that is answered with stars, whose answers the back end has names for. */
export const SentimentRating = ({ value, ...question }: SentimentRatingProps) => (
  <RatingStar {...question} value={sentimentTypes.findIndex(({ id }) => id === value?.id) + 1} />
)
