/*
 * Sends a filled-in survey to the back end. The fields named in `argConfig` travel in the body of
 * a POST request, and no schema for an answer is given, as nothing is read from it.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { foodOrderingApi } from '@/helpers/fetch/foodOrderingApi'
import { mockResponse } from '../mockResponse'
import type { ReviewSubmission } from '../types/ReviewSubmission'

const toBody = { toBody: true }
/**
 * Shared by the four statuses that count as success; a status without an entry of its own ends in
 * `failWith`.
 */
const take = () => {}

export const submitSurvey = createApiAction<ReviewSubmission>({
  argConfig: {
    surveyId: toBody,
    surveyType: toBody,
    siteId: toBody,
    facilityId: toBody,
    menuId: toBody,
    foodItemId: toBody,
    questionResponses: toBody,
    contacts: toBody,
  },
  preRequest: foodOrderingApi('POST', '/v1/locations/feedback/submit'),
  then: { 200: take, 201: take, 202: take, 204: take, other: failWith('Error submitting review') },
  mock: mockResponse.submitSurvey,
})
