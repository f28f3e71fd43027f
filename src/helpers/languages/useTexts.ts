import { useEffect, useState, useSyncExternalStore } from 'react'
import { waitSeconds } from '@/helpers/timers/waitSeconds'
import { getLanguageCode } from './getLanguageCode'
import { followTexts, getTexts, loadFirstTexts, loadTexts } from './texts'

const secondsToNextTry = 5

const switches = new Set<() => void>()

/** Has what is shown speak the language of the app now, and not that of its start. */
export const switchTexts = () => {
  for (const change of switches) change()
}

/**
 * The texts of the language in which a component appeared. As long as those can't be had, it shows
 * what there is, and asks again.
 */
export const useTexts = (moduleId = 'Core') => {
  const [languageCode, setLanguageCode] = useState(getLanguageCode)
  const texts = useSyncExternalStore(followTexts, () => getTexts(languageCode, moduleId))

  useEffect(() => {
    const change = () => setLanguageCode(getLanguageCode())
    switches.add(change)
    return () => {
      switches.delete(change)
    }
  }, [])

  useEffect(() => {
    let isShown = true
    const ask = async () => {
      const load = moduleId === 'Core' ? loadFirstTexts : loadTexts
      while (isShown && !(await load(languageCode))) await waitSeconds(secondsToNextTry)
    }
    ask()
    return () => {
      isShown = false
    }
  }, [languageCode, moduleId])
  return texts
}
