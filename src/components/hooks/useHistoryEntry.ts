import { useState } from 'react'

/**
 * Names something of the page by its entry in the browser's history, for what is to be as it was on
 * the way back. Empty where the browser can't tell its entries apart.
 */
export const useHistoryEntry = (name: string) => {
  const [entry] = useState(() => window.navigation?.currentEntry?.key)
  return entry ? `${entry} ${name}` : ''
}
