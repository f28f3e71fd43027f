import equal from 'fast-deep-equal'
import { useEffect, useRef, useState } from 'react'

/** A state that starts as `value` and returns to it when `value` gets another content. */
export const useSyncedState = <Value>(value: Value) => {
  const [state, setState] = useState(value)
  const seen = useRef(value)
  useEffect(() => {
    if (!equal(value, seen.current)) setState(value)
    seen.current = value
  }, [value])
  return [state, setState] as const
}
