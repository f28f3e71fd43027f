/*
 * Replays the actions of two sites through the reducer, with the answer for Camp arriving last.
 */
import { expect, test } from 'vitest'
import type { FaqAction } from '../types/FaqAction'
import { faqReducer } from './faqReducer'

const started = (siteId: string): FaqAction => ({ type: 'FETCHING_FAQ_STARTED', siteId })
const succeeded = (siteId: string): FaqAction => ({
  type: 'FETCHING_FAQ_SUCCESS',
  siteId,
  categories: [{ faqCategoryId: 1, name: siteId, questions: [] }],
})

test('an answer that comes after the user has left its site is dropped', () => {
  const actions = [started('Camp'), started('Harbour'), succeeded('Harbour'), succeeded('Camp')]
  // The explicit `undefined` is needed: without a start value, `reduce` would take the first
  // action for the state.
  const state = actions.reduce<ReturnType<typeof faqReducer> | undefined>(faqReducer, undefined)
  expect(state?.categories).toMatchObject([{ name: 'Harbour' }])
})
