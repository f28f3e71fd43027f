import { startTransition, useEffect, useState } from 'react'
import { useHistoryEntry } from '@/components/hooks/useHistoryEntry'
import { useSyncedState } from '@/components/hooks/useSyncedState'

export const pageSize = 25

/** How far lists had grown, by entry of the browser's history and name: the way back leads to the old place. */
const reached = new Map<string, { count: number; selection: string | undefined }>()

/**
 * How many entries of a list are shown: `first` of them, then a page more each time. It starts anew
 * with another `selection`, not with another number of entries.
 */
export const useShownCount = (first: number, selection?: string, name = '') => {
  const entry = useHistoryEntry(name)
  const [before] = useState(() => reached.get(entry))
  const [shown, setShown] = useSyncedState(
    before && before.selection === selection ? before : { count: first, selection },
  )
  useEffect(() => {
    if (first) reached.set(entry, shown)
  }, [entry, first, shown])

  // In small steps, so that scrolling never waits for the new tiles.
  const showMore = () =>
    startTransition(() => setShown({ count: shown.count + pageSize, selection }))
  return { count: shown.count, showMore }
}
