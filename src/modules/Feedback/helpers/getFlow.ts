import type { DynamicFlowStep, FlowOption, FlowStepId } from '../types/DynamicFlow'

export type FlowChoices = Partial<Record<FlowStepId, string>>

export interface Flow {
  /** The steps of the sentence up to the first one that wants an answer. */
  blanks: { step: DynamicFlowStep; options: FlowOption[] }[]
  /** What they say: a choice that is no longer offered says nothing. */
  choices: FlowChoices
  /** The step that comes next, if its list has still to be fetched. */
  missing?: DynamicFlowStep
  isComplete: boolean
}

/** What is asked after the choices so far. A step that has nothing to offer is left out. */
export const getFlow = (
  steps: DynamicFlowStep[],
  lists: Partial<Record<FlowStepId, FlowOption[]>>,
  chosen: FlowChoices,
): Flow => {
  const blanks: Flow['blanks'] = []
  const choices: FlowChoices = {}
  for (const step of steps) {
    const { id, noOptions, filter } = step
    const list = noOptions ? [] : lists[id]
    if (!list) return { blanks, choices, missing: step, isComplete: false }
    const options = filter ? (filter(choices, list) ?? []) : list
    if (options.length === 0 && !noOptions) continue
    blanks.push({ step, options })
    if (noOptions) continue
    const choice = options.find(({ value }) => value === chosen[id])
    if (!choice) return { blanks, choices, isComplete: false }
    choices[id] = choice.value
  }
  return { blanks, choices, isComplete: true }
}
