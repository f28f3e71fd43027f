/*
 * Checks how the steps of the sentence narrow their options by what was chosen before.
 */
import { expect, test } from 'vitest'
import type { FlowOption, FlowStepId } from '../types/DynamicFlow'
import { dynamicFlowSteps } from './dynamicFlowSteps'

const option = (value: string, data: FlowOption['data']) => ({ label: value, value, data })
/**
 * One area for each of two services, so that a choice of service has something to leave out.
 */
const areas = [
  option('desks', { serviceTypeId: 'cleaning' }),
  option('lunch', { serviceTypeId: 'catering' }),
]
const subjects = [option('soup', { areaTypeId: 'lunch' })]

// Each row gives a step, the choices so far, its options and the values that should be left. Areas
// may shrink to an empty list, whereas subjects without a match give undefined.
test.for<[FlowStepId, chosen: object, options: FlowOption[], left: string[] | undefined]>([
  ['areaTypeId', { serviceTypeId: 'catering' }, areas, ['lunch']],
  ['areaTypeId', { serviceTypeId: 'security' }, areas, []],
  ['areaTypeId', {}, areas, ['desks', 'lunch']],
  ['subjectTypeId', { areaTypeId: 'lunch' }, subjects, ['soup']],
  ['subjectTypeId', { areaTypeId: 'desks' }, subjects, undefined],
  ['subjectTypeId', {}, subjects, ['soup']],
])('%s after %j offers what fits', ([id, chosen, options, left]) => {
  const step = dynamicFlowSteps.find(candidate => candidate.id === id)
  // A step or filter that is not found also gives undefined, which fails the rows that expect a
  // list.
  expect(step?.filter?.(chosen, options)?.map(({ value }) => value)).toEqual(left)
})
