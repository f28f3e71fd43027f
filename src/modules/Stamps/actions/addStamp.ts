/*
 * Sends a scanned code and, where the answer got lost, reads the card until it holds more stamps
 * than before. `runningCalls` follows the whole of it under `addStamp`, the search for the outcome
 * included.
 */
import { runningCalls } from '@/helpers/fetch/runningCalls'
import type { ApiResult } from '@/helpers/fetch/types'
import { getOwn } from '@/helpers/records/getOwn'
import type { AsyncAction } from '@/helpers/store/types'
import { type ScannedCode, scanQRCode } from '../slice'
import type { StampCollection } from '../types/StampCollection'
import { findChange } from './findChange'

const add =
  ({ siteId, qrCode }: ScannedCode): AsyncAction<ApiResult<StampCollection>> =>
  async (dispatch, getState) => {
    // Read before the scan, whose answer replaces the card in the store. With 4 stamps here, a
    // card with 5 settles a lost answer.
    const card = getOwn(getState().Stamps?.collections ?? {}, siteId)
    const result = await dispatch(scanQRCode({ siteId, qrCode }))
    if (!result.mayHaveArrived) return result
    const before = card?.stampsCollected ?? 0
    return dispatch(
      findChange({ siteId, isDone: ({ stampsCollected }) => stampsCollected > before }),
    )
  }

/** Adds a stamp. Without an answer, the card itself tells what became of it. */
export const addStamp =
  (code: ScannedCode): AsyncAction<ApiResult<StampCollection>> =>
  (...store) =>
    runningCalls.follow(addStamp, code, add(code)(...store))
