import { useCallback, useEffect, useState } from 'react'
import { useNetworkReturn } from '../fetch/useNetworkReturn'
import { followRelease } from '../rescue/followRelease'
import type { OnDemand } from './onDemand'

/** Has the file loaded; `value` is absent until it is there. */
export const useOnDemand = <Value>(file: OnDemand<Value>) => {
  const [outcome, setOutcome] = useState<{ file: OnDemand<Value>; hasFailed: boolean }>()
  const load = useCallback(() => {
    setOutcome(undefined)
    file.load().then(
      () => setOutcome({ file, hasFailed: false }),
      () => setOutcome({ file, hasFailed: true }),
    )
  }, [file])

  // As it was drawn: by now somebody else may have had the file loaded.
  const { value } = file
  useEffect(() => {
    if (!value) load()
  }, [value, load])

  const retry = () => {
    load()
    file.load().catch(followRelease).catch(console.warn)
  }
  const hasFailed = outcome?.file === file && outcome.hasFailed
  useNetworkReturn(hasFailed, load)
  return { value, hasFailed, onRetry: retry }
}
