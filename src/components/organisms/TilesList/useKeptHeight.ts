import { useCallback, useState } from 'react'
import { useHistoryEntry } from '@/components/hooks/useHistoryEntry'

const heights = new Map<string, number>()

/**
 * Tells the browser how high something is that it doesn't draw yet: a guess, or the height that it
 * had when one left the page. So the way back leads to the old place.
 */
export const useKeptHeight = (name: string, guess: string) => {
  const key = useHistoryEntry(name)
  const [kept] = useState(() => heights.get(key))
  const ref = useCallback(
    (element: HTMLElement | null) => {
      if (!element) return
      // Read while a list goes, each height would have the browser lay out the rest of it anew.
      const observer = new ResizeObserver(() => heights.set(key, element.offsetHeight))
      observer.observe(element)
      return () => observer.disconnect()
    },
    [key],
  )
  return { ref, style: { containIntrinsicBlockSize: `auto ${kept ? `${kept}px` : guess}` } }
}
