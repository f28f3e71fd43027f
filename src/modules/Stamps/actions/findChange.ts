import type { ApiResult } from '@/helpers/fetch/types'
import type { AsyncAction } from '@/helpers/store/types'
import { askUntil } from '@/helpers/timers/askUntil'
import { getStamps } from '../slice'
import type { StampCollection } from '../types/StampCollection'

interface Change {
  siteId: string
  isDone: (card: StampCollection) => boolean
}

/** Looks for a change on the card whose answer got lost: the back end may take its time with it. */
export const findChange =
  ({ siteId, isDone }: Change): AsyncAction<ApiResult<StampCollection>> =>
  async dispatch => {
    const card = await askUntil({
      ask: async () => {
        const { ok, responseData } = await dispatch(getStamps({ siteId }))
        return ok ? responseData : undefined
      },
      isFinal: isDone,
    })
    return card && isDone(card) ? { ok: true, responseData: card } : { mayHaveArrived: true }
  }
