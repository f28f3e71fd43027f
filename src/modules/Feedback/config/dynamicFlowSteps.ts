import type { ApiResult } from '@/helpers/fetch/types'
import type { DynamicFlowStep } from '../types/DynamicFlow'

const read = async <Answer>(load: () => Promise<ApiResult<Answer>>) => {
  const { ok, responseData } = await load()
  return ok ? responseData : undefined
}

export const dynamicFlowSteps: DynamicFlowStep[] = [
  {
    id: 'feedbackTypeId',
    prefix: 'Ref: I would like to provide a',
    getOptions: async ({ getFeedbackTypes }) => (await read(getFeedbackTypes))?.feedbackTypes,
  },
  {
    id: 'serviceTypeId',
    prefix: 'Ref: in regards to',
    getOptions: async ({ getServiceTypes }) => (await read(getServiceTypes))?.serviceRequestTypes,
  },
  {
    id: 'areaTypeId',
    prefix: 'Ref: &',
    getOptions: async ({ getAreaTypes }) => (await read(getAreaTypes))?.areaTypes,
    filter: ({ serviceTypeId }, options) =>
      options.filter(({ data }) => !serviceTypeId || data.serviceTypeId === serviceTypeId),
  },
  {
    id: 'subjectTypeId',
    prefix: 'Ref: &',
    getOptions: async ({ getSubjectTypes }) => (await read(getSubjectTypes))?.subjectTypes,
    filter: ({ areaTypeId }, options) => {
      if (!areaTypeId) return options
      const subjects = options.filter(({ data }) => data.areaTypeId === areaTypeId)
      return subjects.length ? subjects : undefined
    },
  },
  { id: 'siteId', prefix: 'Ref: at', getOptions: async ({ getSites }) => getSites() },
  { id: 'date', prefix: 'Ref: on the', noOptions: true },
]
