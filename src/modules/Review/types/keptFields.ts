/*
 * Gives a schema for each field of `ReviewState` that is kept under `writing`; `isIncomplete` is
 * not among them.
 */
import { boolean, number, string, union } from 'valibot'
import { recordOf } from '@/helpers/answers/recordOf'
import type { KeptFields } from '@/helpers/persistence/KeptFields'
import type { ReviewState } from './ReviewState'

export const keptFields: KeptFields<ReviewState> = {
  writing: {
    path: string(),
    siteId: string(),
    answers: recordOf(union([string(), number()])),
    email: string(),
    isAnonymous: boolean(),
  },
}
