import type { ReactNode } from 'react'
import { LoadingPage } from '../LoadingPage/LoadingPage'
import { LoadingFailed } from './LoadingFailed'

export interface LoadableProps<Data> {
  /** Shown as soon as it is there, and also when fetching it anew has failed. */
  data: Data
  hasFailed: boolean
  onRetry: () => void
  children: (data: NonNullable<Data>) => ReactNode
}

/** What a page shows of something that has to be fetched: the wait, the failure, the thing. */
export const Loadable = <Data,>({ data, hasFailed, onRetry, children }: LoadableProps<Data>) => {
  if (data) return children(data)
  return hasFailed ? <LoadingFailed onRetry={onRetry} /> : <LoadingPage />
}
