import { useCallback, useEffect, useEffectEvent, useState } from 'react'
import { useDispatch } from 'react-redux'
import type { AppDispatch, AsyncAction } from '@/helpers/store/types'
import { isRefusal } from './isRefusal'
import type { ApiResult } from './types'
import { useNetworkReturn } from './useNetworkReturn'

/**
 * Has something fetched that a page wants: `useFetch(getFaq, { siteId })`. It is asked for once;
 * after that only other arguments ask again, or `onRetry`, or the return of the network.
 */
export const useFetch = <Args extends object, Data>(
  createCall: (args: Args) => AsyncAction<ApiResult<Data>>,
  args: Args,
  isWanted = true,
) => {
  const dispatch = useDispatch<AppDispatch>()
  const [outcome, setOutcome] = useState<{ of: string; result: ApiResult<Data> }>()
  const wanted = isWanted ? JSON.stringify(args) : undefined
  const result = outcome?.of === wanted ? outcome?.result : undefined
  // What is wanted again later is asked for again.
  if (outcome && !result) setOutcome(undefined)
  const due = result ? undefined : wanted
  const hasFailed = result !== undefined && !result.ok
  const onRetry = useCallback(() => setOutcome(undefined), [])

  const fetchIt = useEffectEvent(() => dispatch(createCall(args)))
  useEffect(() => {
    if (!due) return
    let isDue = true
    fetchIt().then(result => isDue && setOutcome({ of: due, result }))
    return () => {
      isDue = false
    }
  }, [due])

  useNetworkReturn(hasFailed, onRetry)

  return {
    hasFailed,
    /** What is still missing then does not exist. */
    isAnswered: result?.ok === true,
    /** For a page that alone needs it: then the store need not keep it. */
    answer: result?.ok ? result.responseData : undefined,
    /** The back end says that there is no such thing. */
    isAbsent: result?.responseStatus === 404,
    /** What it says instead of an answer, to a page that knows more reasons. */
    refusal: hasFailed ? { status: result.responseStatus, body: result.responseData } : undefined,
    isRefused: result !== undefined && isRefusal(result),
    onRetry,
  }
}
