import { useCallback, useEffect, useEffectEvent, useState } from 'react'
import { useDispatch } from 'react-redux'
import type { AppDispatch, AsyncAction } from '@/helpers/store/types'

/**
 * Has something fetched that a page wants: `useFetch(getFaq, { siteId })`. It is asked for once;
 * after that only other arguments ask again, or `onRetry`, or the return of the network.
 */
export const useFetch = <Args extends object>(
  createCall: (args: Args) => AsyncAction<{ ok?: boolean }>,
  args: Args,
  isWanted = true,
) => {
  const dispatch = useDispatch<AppDispatch>()
  const [outcome, setOutcome] = useState<{ of: string; ok: boolean }>()
  const wanted = isWanted ? JSON.stringify(args) : undefined
  const answer = outcome?.of === wanted ? outcome : undefined
  const due = answer ? undefined : wanted
  const hasFailed = answer?.ok === false
  const onRetry = useCallback(() => setOutcome(undefined), [])

  const fetchIt = useEffectEvent(() => dispatch(createCall(args)))
  useEffect(() => {
    if (!due) return
    let isDue = true
    fetchIt().then(({ ok = false }) => isDue && setOutcome({ of: due, ok }))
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
    onRetry,
  }
}
