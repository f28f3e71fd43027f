import { createApiAction } from '@/helpers/fetch/createApiAction'
import { mainApi } from '@/helpers/fetch/mainApi'
import { mockResponse } from '../mockResponse'
import { StatusAnswer } from '../types/SubmissionStatus'

/** Asks by its tracking id what has become of an order. */
export const getSubmissionStatus = createApiAction<{ id: string }, StatusAnswer>({
  argConfig: { id: { toQueryString: true } },
  preRequest: mainApi('GET', '/v3/orders/submissionstatus', 'application/json'),
  answer: StatusAnswer,
  then: { 200: () => {}, other: () => {} },
  mock: mockResponse.getSubmissionStatus,
})
