import type { Choice } from './SurveyItem'

/** A text, the number of stars as a text, the id of a choice, or those of several. */
export type QuestionResponse = string | Choice['id'] | Choice['id'][]

export interface GivenAnswer {
  questionId: string
  response: QuestionResponse
}
