import equal from 'fast-deep-equal'
import { useState } from 'react'

/** A state that starts as `value` and returns to it when `value` gets another content. */
export const useSyncedState = <Value>(value: Value) => {
  const [state, setState] = useState(value)
  const [seen, setSeen] = useState(value)
  if (!equal(value, seen)) {
    setSeen(value)
    setState(value)
  }
  return [state, setState] as const
}
