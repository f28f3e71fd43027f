import { useDeferredValue, useEffect, useState } from 'react'
import { useHistoryEntry } from '@/components/hooks/useHistoryEntry'
import { groupSize } from './TileBlock'

/** The entries of the browser's history that have shown a list before. */
const known = new Set<string>()

/**
 * How many entries of a list are wanted yet; nothing stands for all. At first it is what fills a
 * phone, so that a page opens sooner, and the rest follows without holding up anything. On the way
 * back all is there at once, as the browser has to find the old place.
 */
export const useFirstScreen = () => {
  const entry = useHistoryEntry('')
  const [isKnown] = useState(() => known.has(entry))
  useEffect(() => {
    known.add(entry)
  }, [entry])
  return useDeferredValue(true, isKnown) ? undefined : groupSize
}
