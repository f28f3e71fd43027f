/*
 * Tries `choose` and `getFlow` together on the configured steps, with small lists in place of
 * fetched ones. Each row changes one answer of a whole sentence and tells what is asked next and
 * what the sentence still says.
 */
import { expect, test } from 'vitest'
import { dynamicFlowSteps } from '../config/dynamicFlowSteps'
import type { FlowStepId } from '../types/DynamicFlow'
import { choose } from './choose'
import { formatResponse } from './formatResponse'
import { getFlow } from './getFlow'

const toList = (...entries: { id: string; serviceTypeId?: string; areaTypeId?: string }[]) =>
  formatResponse(entries.map(entry => ({ name: entry.id, ...entry })))

/**
 * The gaps matter: no area belongs to 'other' and no subject to 'dinner', so those steps have
 * nothing to offer and are skipped.
 */
const lists = {
  feedbackTypeId: toList({ id: 'praise' }, { id: 'complaint' }),
  serviceTypeId: toList({ id: 'food' }, { id: 'cleaning' }, { id: 'other' }),
  areaTypeId: toList(
    { id: 'lunch', serviceTypeId: 'food' },
    { id: 'dinner', serviceTypeId: 'food' },
    { id: 'desks', serviceTypeId: 'cleaning' },
  ),
  subjectTypeId: toList({ id: 'soup', areaTypeId: 'lunch' }),
  siteId: toList({ id: 'campus' }),
}
const whole = {
  feedbackTypeId: 'complaint',
  serviceTypeId: 'food',
  areaTypeId: 'lunch',
  subjectTypeId: 'soup',
  siteId: 'campus',
}
const { subjectTypeId: _, ...withoutSubject } = whole

// An empty `asked` means that the sentence is whole and ends in a blank without options.
// 'cleaning' drops the area and the subject, and 'desks' is the one area left to ask for. With
// 'other', the areas are skipped and 'soup' is asked for.
test.for<[FlowStepId, value: string, asked: string, said: object]>([
  ['feedbackTypeId', 'praise', '', { ...whole, feedbackTypeId: 'praise' }],
  ['serviceTypeId', 'food', '', whole],
  [
    'serviceTypeId',
    'cleaning',
    'desks',
    { feedbackTypeId: 'complaint', serviceTypeId: 'cleaning' },
  ],
  ['serviceTypeId', 'other', 'soup', { feedbackTypeId: 'complaint', serviceTypeId: 'other' }],
  ['areaTypeId', 'dinner', '', { ...withoutSubject, areaTypeId: 'dinner' }],
  ['siteId', 'campus', '', whole],
])('in a whole sentence, %s "%s" asks for "%s"', ([id, value, asked, said]) => {
  const chosen = choose(dynamicFlowSteps, whole, id, value)
  const { blanks, choices, isComplete } = getFlow(dynamicFlowSteps, lists, chosen)
  expect(choices).toEqual(said)
  expect(isComplete).toBe(asked === '')
  expect(
    blanks
      .at(-1)
      ?.options.map(option => option.value)
      .join(),
  ).toBe(asked)
  // `choices` ends at the open blank and so may lack the site, but the answer itself must survive
  // for when the sentence is whole again.
  expect(chosen.siteId).toBe('campus')
})

test('a list is wanted only when its turn has come', () => {
  const { feedbackTypeId, serviceTypeId } = lists
  const getMissing = (chosen: object) =>
    getFlow(dynamicFlowSteps, { feedbackTypeId, serviceTypeId }, chosen).missing?.id
  // The service is still open, so `getFlow` stops there and never looks for the areas.
  expect(getMissing({ feedbackTypeId: 'praise' })).toBeUndefined()
  expect(getMissing({ feedbackTypeId: 'praise', serviceTypeId: 'food' })).toBe('areaTypeId')
})
