import type { DynamicFlowStep, FlowStepId } from '../types/DynamicFlow'
import type { FlowChoices } from './getFlow'

/** Changes one answer, and drops those that were chosen from a list which it has narrowed. */
export const choose = (
  steps: DynamicFlowStep[],
  choices: FlowChoices,
  id: FlowStepId,
  value: string,
): FlowChoices => {
  if (choices[id] === value) return choices
  const next = { ...choices, [id]: value }
  for (const step of steps.slice(steps.findIndex(step => step.id === id) + 1)) {
    if (!step.filter) break
    delete next[step.id]
  }
  return next
}
