import { useEffect, useRef } from 'react'

/** The value that `value` had before its last change; nothing at the first render. */
export const usePrevious = <Value>(value: Value) => {
  const previous = useRef<Value>(undefined)
  useEffect(() => {
    previous.current = value
  }, [value])
  return previous.current
}
