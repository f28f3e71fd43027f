import type { Sentiment } from '../types/FeedbackBody'

/** From one star to five. */
export const sentimentTypes: Sentiment[] = [
  { id: '224960004', name: 'Poor' },
  { id: '224960003', name: 'Fair' },
  { id: '224960002', name: 'Good' },
  { id: '224960001', name: 'Very good' },
  { id: '224960000', name: 'Excellent' },
]
