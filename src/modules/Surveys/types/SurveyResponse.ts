import type { Choice } from './SurveyItem'

/** An answer as it is sent. */
export interface SurveyResponse {
  question: { id: string; name: string; type: number }
  /** Only of a question that takes one choice. */
  answer?: Choice
  /** In words; several choices are joined by ":". */
  response: string
}
