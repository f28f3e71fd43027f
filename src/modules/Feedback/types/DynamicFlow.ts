import type { ApiResult } from '@/helpers/fetch/types'
import type texts from '../languages/en-US.json'
import type { AreaType, FeedbackOption, SubjectType } from './FeedbackLists'

type Load<Answer> = () => Promise<ApiResult<Answer>>

/** Where the page of the flow gets what there is to choose from. */
interface FlowLoaders {
  getFeedbackTypes: Load<{ feedbackTypes?: FeedbackOption[] }>
  getServiceTypes: Load<{ serviceRequestTypes?: FeedbackOption[] }>
  getAreaTypes: Load<{ areaTypes?: AreaType[] }>
  getSubjectTypes: Load<{ subjectTypes?: SubjectType[] }>
  getSites: () => FeedbackOption[]
}

export interface FlowOption {
  label: string
  value: string
  /** What else the back end says of it. */
  data: { serviceTypeId?: string; areaTypeId?: string }
}

/** Each one is the field of the feedback that gets the chosen value. */
export type FlowStepId =
  'feedbackTypeId' | 'serviceTypeId' | 'areaTypeId' | 'subjectTypeId' | 'siteId' | 'date'

/** One blank of the sentence that the user completes. */
export interface DynamicFlowStep {
  id: FlowStepId
  /** The text before the blank. */
  prefix: keyof (typeof texts)['CreateFlow']
  /** Nothing at all when they could not be had. */
  getOptions?: (loaders: FlowLoaders) => Promise<FeedbackOption[] | undefined>
  /** The value comes from a calendar. */
  noOptions?: boolean
  /** Leaves what fits the choices before; nothing at all means that there is no list. */
  filter?: (
    chosen: Partial<Record<FlowStepId, string>>,
    options: FlowOption[],
  ) => FlowOption[] | undefined
}
