import type { SiteItems } from '@/helpers/siteItems/SiteItems'
import type { GivenAnswer } from './GivenAnswer'
import type { SurveyItem } from './SurveyItem'

export interface SurveysState extends SiteItems<SurveyItem> {
  /** What is being answered, by the survey's id. */
  drafts: Record<string, GivenAnswer[] | undefined>
  /** What was to be sent, by the survey's id, until the back end has it. */
  unsent: Record<string, GivenAnswer[] | undefined>
}

declare module '@/helpers/store/types' {
  interface RootState {
    Surveys?: SurveysState
  }
}
