/*
 * Makes the action `CLEAR_SUBMISSION_OUTCOME`, which carries no data.
 */
import type { AppAction } from '@/helpers/store/types'

export const clearSubmissionOutcome = (): AppAction => ({ type: 'CLEAR_SUBMISSION_OUTCOME' })
