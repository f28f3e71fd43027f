/*
 * Starts the load of an on-demand component through `useOnDemand`, draws `Progress` with a way to
 * retry until the component is there, and then hands `props` to it unchanged.
 */
import type { ComponentType } from 'react'
import { moduleTables } from './moduleTables'
import type { OnDemand } from './onDemand'
import { useOnDemand } from './useOnDemand'

interface OnDemandViewProps<Props extends object> {
  file: OnDemand<ComponentType<Props>>
  props: Props
}

/** Shows a component as soon as its file is there. */
export const OnDemandView = <Props extends object>({ file, props }: OnDemandViewProps<Props>) => {
  const { value: View, hasFailed, onRetry } = useOnDemand(file)
  const { Progress } = moduleTables
  return View ? <View {...props} /> : <Progress hasFailed={hasFailed} onRetry={onRetry} />
}
