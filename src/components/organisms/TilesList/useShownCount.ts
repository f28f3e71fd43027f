import { startTransition, useEffect, useState } from 'react'
import { useSyncedState } from '@/components/hooks/useSyncedState'

const pageSize = 25

/** How far lists had grown, by entry of the browser's history: the way back leads to the old place. */
const reached = new Map<string, { count: number; total: number }>()

/** How many entries of a list are shown: `first` of them, then a page more each time. */
export const useShownCount = (total: number, first = pageSize) => {
  // Only newer browsers tell the entries apart.
  const [entry] = useState(() => window.navigation?.currentEntry?.key)
  const [before] = useState(() => reached.get(entry ?? ''))
  const [shown, setShown] = useSyncedState(
    before?.total === total ? before : { count: first, total },
  )
  useEffect(() => {
    if (entry) reached.set(entry, shown)
  }, [entry, shown])

  // In small steps, so that scrolling never waits for the new tiles.
  const showMore = () => startTransition(() => setShown({ count: shown.count + pageSize, total }))
  return { count: shown.count, showMore }
}
