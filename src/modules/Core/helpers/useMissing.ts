import { useEffect, useState } from 'react'

type Fetch = () => Promise<{ ok?: boolean }>

/**
 * Has something fetched that a page lacks. It is asked for once; after that only `onRetry` asks
 * again, or another `fetchIt`, which stands for something else.
 */
export const useMissing = (isMissing: boolean, fetchIt: Fetch) => {
  const [outcome, setOutcome] = useState<{ of: Fetch; ok: boolean }>()
  const answer = outcome?.of === fetchIt ? outcome : undefined
  const isDue = isMissing && !answer

  useEffect(() => {
    if (isDue) fetchIt().then(({ ok = false }) => setOutcome({ of: fetchIt, ok }))
  }, [isDue, fetchIt])

  return {
    hasFailed: isMissing && answer?.ok === false,
    /** The back end has answered, and does not have it. */
    isAbsent: isMissing && answer?.ok === true,
    onRetry: () => setOutcome(undefined),
  }
}
