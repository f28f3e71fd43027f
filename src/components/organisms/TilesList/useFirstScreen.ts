import { useDeferredValue, useEffect, useState } from 'react'
import { useHistoryEntry } from '@/components/hooks/useHistoryEntry'

/** The lists that were there before, by entry of the browser's history. */
const drawn = new Set<string>()

/**
 * True at first, while nothing is drawn but what the first screen shows: a page opens sooner, and the
 * rest follows without holding up anything. On the way back all is there at once, as the browser has
 * to find the old place.
 */
export const useFirstScreen = (name = '') => {
  const entry = useHistoryEntry(name)
  const [isKnown] = useState(() => drawn.has(entry))
  useEffect(() => {
    drawn.add(entry)
  }, [entry])
  return !useDeferredValue(true, isKnown)
}
