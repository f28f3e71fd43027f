export interface ReviewSubmission {
  surveyId: number
  surveyType: string
  siteId: string
  facilityId: string
  /** Only of a dish, like the next one. */
  menuId: number | null
  foodItemId: number | null
  questionResponses: { surveyQuestionId: number; questionType: string; answer: string }[]
  /** The address is empty when the review is anonymous. */
  contacts: { email: string }
}
