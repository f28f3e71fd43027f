import { runningCalls } from '@/helpers/fetch/runningCalls'
import type { ApiResult } from '@/helpers/fetch/types'
import { untilStateIsKept } from '@/helpers/persistence/untilStateIsKept'
import type { AppAction, AsyncAction } from '@/helpers/store/types'
import { getStamps, type Redemption, redeemStamps } from '../slice'
import type { StampCollection } from '../types/StampCollection'
import { findChange } from './findChange'

interface Reward {
  siteId: string
}

export const noteRedemption = (siteId: string, redemption?: Redemption): AppAction => ({
  type: 'REDEMPTION_CHANGED',
  siteId,
  redemption,
})

const redeem =
  ({ siteId }: Reward): AsyncAction<ApiResult<StampCollection>> =>
  async (dispatch, getState) => {
    const isAskedAgain = getState().Stamps?.redemptions[siteId] !== undefined
    dispatch(noteRedemption(siteId, 'asked'))
    await untilStateIsKept()
    const result = await dispatch(redeemStamps({ siteId }))
    if (result.ok) return result
    if (result.mayHaveArrived) {
      return dispatch(findChange({ siteId, isDone: card => !card.isRewardAvailable }))
    }
    if (!isAskedAgain) dispatch(noteRedemption(siteId))
    const isRefused = result.responseStatus !== undefined
    if (!isRefused) return result
    // After a try without an answer, it may mean that the reward has been redeemed.
    const { ok, responseData: card } = await dispatch(getStamps({ siteId }))
    if (!isAskedAgain) return result
    return ok && !card?.isRewardAvailable ? { ok } : { mayHaveArrived: true }
  }

/**
 * Redeems the reward of a card. It stays noted until its time at the till has begun, so that neither
 * a lost answer nor a page that ends can take that away.
 */
export const redeemReward =
  (reward: Reward): AsyncAction<ApiResult<StampCollection>> =>
  (...store) =>
    runningCalls.follow(redeemReward, reward, redeem(reward)(...store))
