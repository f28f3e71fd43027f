import { useRef } from 'react'
import { useDispatch } from 'react-redux'
import type { ApiResult } from '@/helpers/fetch/types'
import type { AppDispatch } from '@/helpers/store/types'
import { getStamps } from '../actions/getStamps'
import { redeemStamps } from '../actions/redeemStamps'
import { scanQRCode } from '../actions/scanQRCode'
import type { StampCollection } from '../types/StampCollection'

type CardResult = ApiResult<StampCollection>

/** Adds and redeems stamps. What has become of a call without an answer, the card itself tells. */
export const useCardChanges = (siteId: string, stampsCollected = 0) => {
  const dispatch = useDispatch<AppDispatch>()
  /** The site where a reward may be gone that nobody has seen. */
  const unsettledAt = useRef<string>(undefined)

  const findOutcome = async (isDone: (card: StampCollection) => boolean): Promise<CardResult> => {
    const { ok, responseData } = await dispatch(getStamps({ siteId }))
    if (!ok || !responseData) return { ok: false, mayHaveArrived: true }
    return isDone(responseData) ? { ok, responseData } : { ok: false }
  }

  return {
    scanQRCode: async (qrCode: string) => {
      const result = await dispatch(scanQRCode({ siteId, qrCode }))
      if (!result.mayHaveArrived) return result
      return findOutcome(card => card.stampsCollected > stampsCollected)
    },
    redeemStamps: async () => {
      const result = await dispatch(redeemStamps({ siteId }))
      if (result.mayHaveArrived) unsettledAt.current = siteId
      // Another try is refused where the first one has arrived.
      const isUnsettled = !result.ok && unsettledAt.current === siteId
      const outcome = isUnsettled
        ? await findOutcome(({ isRewardAvailable }) => !isRewardAvailable)
        : result
      if (!outcome.mayHaveArrived) unsettledAt.current = undefined
      return outcome
    },
  }
}
