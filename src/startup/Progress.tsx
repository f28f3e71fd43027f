/*
 * Shows the failure page only when there is a way to retry; a failure without one still looks like
 * loading.
 */
import { LoadingFailed } from '@/components/templates/Loadable/LoadingFailed'
import { LoadingPage } from '@/components/templates/LoadingPage/LoadingPage'
import type { ProgressProps } from '@/helpers/modules/moduleTables'

export const Progress = ({ hasFailed, onRetry }: ProgressProps) =>
  hasFailed && onRetry ? <LoadingFailed onRetry={onRetry} /> : <LoadingPage />
