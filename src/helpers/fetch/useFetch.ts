import { useCallback, useEffect, useEffectEvent, useState } from 'react'
import { useDispatch } from 'react-redux'
import type { AppDispatch, AsyncAction } from '@/helpers/store/types'

/**
 * Has something fetched that a page wants: `useFetch(getFaq, { siteId })`. It is asked for once;
 * after that only other arguments ask again, or `onRetry`, or the return of the network.
 */
export const useFetch = <Args extends object>(
  createCall: (args: Args) => AsyncAction<{ ok?: boolean; responseStatus?: number }>,
  args: Args,
  isWanted = true,
) => {
  const dispatch = useDispatch<AppDispatch>()
  const [outcome, setOutcome] = useState<{ of: string; ok: boolean; status?: number }>()
  const wanted = isWanted ? JSON.stringify(args) : undefined
  const answer = outcome?.of === wanted ? outcome : undefined
  const due = answer ? undefined : wanted
  const hasFailed = answer?.ok === false
  const onRetry = useCallback(() => setOutcome(undefined), [])

  const fetchIt = useEffectEvent(() => dispatch(createCall(args)))
  useEffect(() => {
    if (!due) return
    let isDue = true
    fetchIt().then(
      ({ ok = false, responseStatus: status }) => isDue && setOutcome({ of: due, ok, status }),
    )
    return () => {
      isDue = false
    }
  }, [due])

  useEffect(() => {
    if (!hasFailed) return
    window.addEventListener('online', onRetry)
    return () => window.removeEventListener('online', onRetry)
  }, [hasFailed, onRetry])

  return {
    hasFailed,
    /** What is still missing then does not exist. */
    isAnswered: answer?.ok === true,
    /** The back end says that there is no such thing. */
    isAbsent: answer?.status === 404,
    onRetry,
  }
}
