import type { ReactNode } from 'react'
import { LoadingPage } from '../LoadingPage/LoadingPage'
import { LoadingFailed } from './LoadingFailed'

/** Something that has to be fetched, and what became of that. */
export interface Fetched<Data> {
  /** Shown as soon as it is there, and also when fetching it anew has failed. */
  data: Data | null | undefined
  hasFailed: boolean
  onRetry: () => void
  /** Where this is what keeps the user from all other pages. */
  onLogout?: () => void
}

interface LoadableProps<Data> extends Fetched<Data> {
  /** The page has a strong button already, which another try must not outdo. */
  hasMainAction?: boolean
  children: (data: Data) => ReactNode
}

/** What a page shows of something that has to be fetched: the wait, the failure, the thing. */
export const Loadable = <Data,>({ data, hasFailed, children, ...waysOut }: LoadableProps<Data>) => {
  if (data !== undefined && data !== null) return children(data)
  return hasFailed ? <LoadingFailed {...waysOut} /> : <LoadingPage />
}
