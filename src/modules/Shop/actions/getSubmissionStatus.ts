import { type InferOutput, nonEmpty, object, pipe, string } from 'valibot'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { mainApi } from '@/helpers/fetch/mainApi'
import { mockResponse } from '../mockResponse'

/** An answer without a status must not pass for one: with it, the order would leave the cart. */
const StatusAnswer = object({ status: pipe(string(), nonEmpty()) })
type StatusAnswer = InferOutput<typeof StatusAnswer>

/** Asks by its tracking id what has become of an order. */
export const getSubmissionStatus = createApiAction<{ id: string }, StatusAnswer>({
  argConfig: { id: { toQueryString: true } },
  preRequest: mainApi('GET', '/v3/orders/submissionstatus', 'application/json'),
  answer: StatusAnswer,
  then: { 200: () => {}, other: () => {} },
  mock: mockResponse.getSubmissionStatus,
})
