import { useState } from 'react'
import { getHistoryEntry } from '@/helpers/navigation/historyEntry'

/**
 * Names something of the page by its entry in the browser's history, for what is to be as it was on
 * the way back.
 */
export const useHistoryEntry = (name: string) => {
  const [key] = useState(() => getHistoryEntry().key)
  return `${key} ${name}`
}
