import type { TunnelStep } from './TunnelStep'

/** The first step that applies, from a candidate on; no step is asked twice. */
export const chooseStep = (steps: TunnelStep[], candidate?: TunnelStep): TunnelStep | undefined => {
  if (candidate?.getApplicability?.() !== false) return candidate
  const nextId = candidate.getNextStepId?.()
  const others = steps.filter(step => step !== candidate)
  return chooseStep(
    others,
    others.find(({ id }) => id === nextId),
  )
}
