/*
 * The actions of the surveys, told apart by `type`: surveys read for a site, one survey, and
 * answers on their way from changed to posted. Declaration merging adds them to the store's
 * `Actions`.
 */
import type { GivenAnswer } from './GivenAnswer'
import type { SurveyItem } from './SurveyItem'

export type SurveysAction =
  | { type: 'SURVEYS_SUCCESS'; siteId: string; surveys: SurveyItem[] }
  | { type: 'SURVEY_SUCCESS'; survey: SurveyItem }
  | { type: 'SURVEY_CHANGED'; id: string; answers: GivenAnswer[] }
  | { type: 'SURVEY_POSTING'; id: string; answers: GivenAnswer[] }
  | { type: 'SURVEY_POSTED'; id: string; isSent: boolean }

declare module '@/helpers/store/types' {
  interface Actions {
    Surveys: SurveysAction
  }
}
