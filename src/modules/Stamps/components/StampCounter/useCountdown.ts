import { useEffect, useState } from 'react'

/** Goes by the clock: a phone that sleeps in the meantime gets no longer time. */
export const useCountdown = (seconds: number) => {
  const [end, setEnd] = useState<number>()
  const [now, setNow] = useState(0)

  useEffect(() => {
    if (end === undefined) return
    const timer = setInterval(() => {
      const time = Date.now()
      if (time < end) setNow(time)
      else setEnd(undefined)
    }, 1000)
    return () => clearInterval(timer)
  }, [end])

  return {
    /** Nothing while it doesn't run. */
    secondsLeft: end && Math.ceil((end - now) / 1000),
    start: () => {
      const time = Date.now()
      setNow(time)
      setEnd(time + seconds * 1000)
    },
    stop: () => setEnd(undefined),
  }
}
