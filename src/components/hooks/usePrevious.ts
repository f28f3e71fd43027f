import { useEffect, useRef } from 'react'

/** The value at the previous render; nothing at the first one. */
export const usePrevious = <Value>(value: Value) => {
  const previous = useRef<Value>(undefined)
  useEffect(() => {
    previous.current = value
  }, [value])
  return previous.current
}
