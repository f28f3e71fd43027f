import type { AppAction } from '@/helpers/store/types'
import type { FeedbackLists } from './FeedbackLists'

/** As the actions name the lists. */
export type ListName = 'FEEDBACK' | 'SERVICE' | 'AREA' | 'SUBJECT'

export type FeedbackAction = AppAction &
  (
    | { type: 'FEEDBACK_POSTING' }
    | { type: 'FEEDBACK_POSTED'; serviceRequestId?: string }
    | { type: `GET_${ListName}_TYPES_REQUEST` | `GET_${ListName}_TYPES_FAILURE` }
    | ({ type: `GET_${ListName}_TYPES_SUCCESS` } & FeedbackLists)
  )
