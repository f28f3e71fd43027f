import { useEffect, useEffectEvent, useState } from 'react'

/** The text of a field that answers every key at once, and tells the page when the user pauses. */
export const useDelayedText = (value: string, onChange: (text: string) => void, delay = 333) => {
  const [typed, setTyped] = useState<string>()

  const report = (text = typed) => {
    setTyped(undefined)
    if (text !== undefined) onChange(text)
  }
  const reportTyped = useEffectEvent(() => report())

  useEffect(() => {
    if (typed === undefined) return
    const timer = setTimeout(reportTyped, delay)
    return () => clearTimeout(timer)
  }, [typed, delay])

  // Whoever follows a link meanwhile finds the whole text on the way back.
  useEffect(() => () => reportTyped(), [])

  return { text: typed ?? value, type: setTyped, report }
}
