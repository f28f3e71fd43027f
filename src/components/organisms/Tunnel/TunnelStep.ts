import type { ReactNode } from 'react'

/** Leads on from the current step; what came of it may decide where to. */
export type GoToNext = (isDone?: boolean) => void

export interface TunnelStep {
  id: string
  path: string
  /** Stands in the stepper. */
  title?: string
  /** Shows the step's page. */
  render: (goToNext: GoToNext) => ReactNode
  /** False passes the step over; without it, the step always applies. */
  getApplicability?: () => boolean
  /** Without an answer the flow ends here. The stepper asks too, without an outcome. */
  getNextStepId?: (isDone?: boolean) => string | false
}
