import { useSyncExternalStore } from 'react'
import { formatDay } from './formatDay'

const onReturn = (tell: () => void) => {
  document.addEventListener('visibilitychange', tell)
  return () => document.removeEventListener('visibilitychange', tell)
}

/** The day of the calendar, also for who left the app open overnight. */
export const useToday = () => useSyncExternalStore(onReturn, () => formatDay(new Date()))
