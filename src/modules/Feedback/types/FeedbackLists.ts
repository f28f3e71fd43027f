export interface FeedbackOption {
  id: string
  name: string
}

export interface AreaType extends FeedbackOption {
  serviceTypeId: string
}

export interface SubjectType extends FeedbackOption {
  areaTypeId: string
}

/** What the back end offers to choose from; absent until it has been asked. */
export interface FeedbackLists {
  feedbackTypes?: FeedbackOption[]
  serviceTypes?: FeedbackOption[]
  areaTypes?: AreaType[]
  subjectTypes?: SubjectType[]
}
