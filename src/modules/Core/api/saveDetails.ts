/*
 * Saves changes to the user's details and, where the outcome is in doubt, reads the user context
 * back to settle it.
 */
import { lastWins } from '@/helpers/fetch/lastWins'
import type { ApiResult } from '@/helpers/fetch/types'
import type { AsyncAction } from '@/helpers/store/types'
import type { PreferredLocation } from '../types/UserContext'
import { getUserContext } from './getUserContext'
import { updateUserContext } from './updateUserContext'

interface Details {
  mobile?: string
  preferredLocationId?: string
  preferredLocation?: PreferredLocation
}

/**
 * Made once for the module, so that successive saves go through the same `lastWins` wrapper.
 */
const save = lastWins<Details>(updateUserContext)

/** Where only the answer is lost, it looks whether the number is there. */
export const saveDetails =
  (details: Details): AsyncAction<ApiResult<unknown> | undefined> =>
  async dispatch => {
    const result = await dispatch(save(details))
    if (!result?.mayHaveArrived) return result
    const { ok, responseData } = await dispatch(getUserContext())
    // If the number read back is the one just sent, the save counts as done; otherwise the caller
    // gets the first result, with its doubt still marked.
    return ok && responseData?.mobile === details.mobile ? { ok } : result
  }
