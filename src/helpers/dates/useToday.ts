import { useSyncExternalStore } from 'react'
import { formatDay } from './formatDay'

const minute = 60_000

/** Timers sleep with the phone: whoever comes back to the app sees the new day at once. */
const onNewDay = (tell: () => void) => {
  const timer = setInterval(tell, minute)
  document.addEventListener('visibilitychange', tell)
  return () => {
    clearInterval(timer)
    document.removeEventListener('visibilitychange', tell)
  }
}

/** The day of the calendar, also for who has the app open at midnight. */
export const useToday = () => useSyncExternalStore(onNewDay, () => formatDay(new Date()))
