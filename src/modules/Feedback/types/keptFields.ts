/*
 * Pairs the fields of the feedback state that are kept with their schemas: four lists reuse the
 * entries of their answers' schemas, and drafts are a record of FeedbackDraft.
 */
import { recordOf } from '@/helpers/answers/recordOf'
import type { KeptFields } from '@/helpers/persistence/KeptFields'
import { FeedbackDraft } from './FeedbackDraft'
import {
  AreaTypesAnswer,
  FeedbackTypesAnswer,
  ServiceTypesAnswer,
  SubjectTypesAnswer,
} from './FeedbackLists'
import type { FeedbackState } from './FeedbackState'

/**
 * The state's serviceTypes takes its schema from the answer's serviceRequestTypes.
 */
export const keptFields: KeptFields<FeedbackState> = {
  answers: {
    feedbackTypes: FeedbackTypesAnswer.entries.feedbackTypes,
    serviceTypes: ServiceTypesAnswer.entries.serviceRequestTypes,
    areaTypes: AreaTypesAnswer.entries.areaTypes,
    subjectTypes: SubjectTypesAnswer.entries.subjectTypes,
  },
  writing: { drafts: recordOf(FeedbackDraft) },
}
