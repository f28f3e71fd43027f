import { useState } from 'react'
import { Redirect } from 'wouter'
import { usePathname } from 'wouter/use-browser-location'
import { appHistory } from '@/helpers/navigation/appHistory'
import type { GoToNext, TunnelStep } from './TunnelStep'
import { TunnelStepsContext } from './TunnelStepsContext'

export interface TunnelProps {
  steps: TunnelStep[]
  /** Shown where the current path is none of a step. */
  startStepId: string
  /** Where a flow leads that has come to its end. */
  exitToPath: string
  /** What the stepper lists instead of the steps that lead on. */
  visibleSteps?: Pick<TunnelStep, 'path' | 'title'>[]
  hideStepper?: boolean
}

/** The first step that applies, from a candidate on; no step is asked twice. */
const chooseStep = (steps: TunnelStep[], candidate?: TunnelStep): TunnelStep | undefined => {
  if (candidate?.getApplicability?.() !== false) return candidate
  const nextId = candidate.getNextStepId?.()
  const others = steps.filter(step => step !== candidate)
  return chooseStep(
    others,
    others.find(({ id }) => id === nextId),
  )
}

export const Tunnel = ({
  steps,
  startStepId,
  exitToPath,
  visibleSteps = [],
  hideStepper,
}: TunnelProps) => {
  const path = usePathname()
  const findStep = (id?: string | false) => steps.find(step => step.id === id)
  const choose = () => ({
    path,
    id: chooseStep(steps, steps.find(step => step.path === path) ?? findStep(startStepId))?.id,
  })

  // Chosen anew only when the path changes: what a step collects must not take it off the screen.
  const [choice, setChoice] = useState(choose)
  if (choice.path !== path) setChoice(choose)

  const step = findStep(choice.id)
  if (!step) return <Redirect to={exitToPath} replace />

  const goToNext: GoToNext = isDone =>
    appHistory.push(findStep(step.getNextStepId?.(isDone))?.path ?? exitToPath)
  const listed = visibleSteps.length ? visibleSteps : steps.filter(other => other.getNextStepId?.())

  return (
    <TunnelStepsContext
      value={
        hideStepper
          ? []
          : listed.map(({ path, title }) => ({ path, title, current: path === step.path }))
      }
    >
      {step.path !== path && <Redirect to={step.path} replace />}
      {step.render(goToNext)}
    </TunnelStepsContext>
  )
}
