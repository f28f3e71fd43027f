import { useHistoryState } from 'wouter/use-browser-location'
import type { ApiResult } from '@/helpers/fetch/types'

/** What a page that tells of a failed call was handed over: whether that may have worked all the same. */
export const useMayHaveArrived = () =>
  useHistoryState<Pick<ApiResult<unknown>, 'mayHaveArrived'> | null>()?.mayHaveArrived === true
