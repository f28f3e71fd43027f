import { useCallback, useEffect, useState } from 'react'
import type { OnDemand } from './onDemand'

/** Has the file loaded; `value` is absent until it is there. */
export const useOnDemand = <Value>(file: OnDemand<Value>) => {
  const [failed, setFailed] = useState<OnDemand<Value> | false>()
  const load = useCallback(() => {
    setFailed(undefined)
    // Either way the state changes, so that the component looks again.
    file.load().then(
      () => setFailed(false),
      () => setFailed(file),
    )
  }, [file])

  useEffect(() => {
    if (!file.value) load()
  }, [file, load])

  return { value: file.value, hasFailed: failed === file, onRetry: load }
}
