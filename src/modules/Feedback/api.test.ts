/*
 * Tests the Feedback calls against a fake back end and a freshly configured store. A mock stands
 * in as the `Core` reducer and records each action that reaches it, which `getActions` reads back.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { nobody, provideFakeCore } from '@/helpers/core/provideFakeCore'
import { fakeBackEnd, json, status } from '@/helpers/fetch/fakeBackEnd'
import { configureStore, store } from '@/helpers/store/store'
import { createFeedback } from './api/createFeedback'
import { getAreaTypes, getFeedbackTypes, getServiceTypes, getSubjectTypes } from './slice'

const reduce = vi.fn()

beforeEach(() => {
  provideFakeCore()
  configureStore()
  // The mock needs its return value before it is injected, as a reducer must not return
  // `undefined`.
  reduce.mockReset().mockReturnValue(nobody)
  store.injectReducer('Core', reduce)
  // Forgets the calls made during the setup but keeps the return value, so `getActions` lists only
  // what the test itself dispatched.
  reduce.mockClear()
})

const getActions = () => reduce.mock.calls.map(([, action]) => action)

test('feedback says of which type it is and when it was given', async () => {
  // Fakes only `Date`, so real timers go on running while the calls are awaited.
  vi.useFakeTimers({ now: new Date('2027-02-03T04:05:06Z'), toFake: ['Date'] })
  const calls = fakeBackEnd({ 'POST /v2/feedback': status(202) })
  const category = { category: 'Cleaning' }
  // No type or date is given here, so the first body below shows the defaults: `Feedback type` and
  // the present time. The category is not part of that body.
  expect(await createFeedback({ title: 'Cold', ...category })).toMatchObject({ ok: true })
  await createFeedback({ type: 'Complaint type', feedbackDate: '2027-01-01' })
  vi.useRealTimers()

  expect(calls.map(({ body }) => body)).toEqual([
    {
      title: 'Cold',
      feedbackType: { id: '224960002', name: 'Feedback type' },
      feedbackDate: '2027-02-03T04:05:06.000Z',
    },
    {
      feedbackType: { id: '224960001', name: 'Complaint type' },
      feedbackDate: '2027-01-01',
    },
  ])
})

test('feedback that the back end refuses has failed', async () => {
  fakeBackEnd({})
  expect(await createFeedback({ title: 'Cold' })).toMatchObject({ ok: false })
})

/**
 * One entry serves all four lists, so only `id` and `name`, which they share, are compared below.
 */
const list = [{ id: '1', name: 'One', serviceTypeId: '2', areaTypeId: '3' }]

test.for([
  { get: getFeedbackTypes, name: 'FEEDBACK', answer: 'feedbackTypes', field: 'feedbackTypes' },
  { get: getServiceTypes, name: 'SERVICE', answer: 'serviceRequestTypes', field: 'serviceTypes' },
  { get: getAreaTypes, name: 'AREA', answer: 'areaTypes', field: 'areaTypes' },
  { get: getSubjectTypes, name: 'SUBJECT', answer: 'subjectTypes', field: 'subjectTypes' },
])('the list of $field is handed to the store', async ({ get, name, answer, field }) => {
  fakeBackEnd({ [`GET /v2/feedback/${name.toLowerCase()}types`]: json({ [answer]: list }) })
  await store.dispatch<unknown>(get())
  expect(getActions()).toEqual([
    {
      type: `GET_${name}_TYPES_SUCCESS`,
      [field]: [expect.objectContaining({ id: '1', name: 'One' })],
    },
  ])
})
