/*
 * Describes the steps of the feedback sentence in the order in which they are asked. Each step
 * with options fetches its own list, and a `filter` narrows that list by earlier choices.
 */
import type { ApiResult } from '@/helpers/fetch/types'
import type { DynamicFlowStep } from '../types/DynamicFlow'

/**
 * Keeps two cases apart: a failed call gives undefined, while a successful one without a list, be
 * it `{}` or null, gives `[]`.
 */
const read = async <Answer, List>(
  load: () => Promise<ApiResult<Answer>>,
  getList: (answer: Answer) => List[] | undefined,
) => {
  const { ok, responseData } = await load()
  if (ok) return (responseData && getList(responseData)) ?? []
}

export const dynamicFlowSteps: DynamicFlowStep[] = [
  {
    id: 'feedbackTypeId',
    prefix: 'Ref: I would like to provide a',
    getOptions: ({ getFeedbackTypes }) => read(getFeedbackTypes, answer => answer.feedbackTypes),
  },
  {
    id: 'serviceTypeId',
    prefix: 'Ref: in regards to',
    getOptions: ({ getServiceTypes }) =>
      read(getServiceTypes, answer => answer.serviceRequestTypes),
  },
  {
    id: 'areaTypeId',
    prefix: 'Ref: &',
    getOptions: ({ getAreaTypes }) => read(getAreaTypes, answer => answer.areaTypes),
    // Without a chosen service the areas stay whole. With "catering" chosen, an area of "cleaning"
    // drops out, and the list may end up empty.
    filter: ({ serviceTypeId }, options) =>
      options.filter(({ data }) => !serviceTypeId || data.serviceTypeId === serviceTypeId),
  },
  {
    id: 'subjectTypeId',
    prefix: 'Ref: &',
    getOptions: ({ getSubjectTypes }) => read(getSubjectTypes, answer => answer.subjectTypes),
    filter: ({ areaTypeId }, options) => {
      if (!areaTypeId) return options
      const subjects = options.filter(({ data }) => data.areaTypeId === areaTypeId)
      // If no subject belongs to the area the answer is undefined, not `[]`, unlike the filter for
      // areas.
      return subjects.length ? subjects : undefined
    },
  },
  { id: 'siteId', prefix: 'Ref: at', getOptions: async ({ getSites }) => getSites() },
  { id: 'date', prefix: 'Ref: on the', noOptions: true },
]
