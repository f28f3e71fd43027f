/*
 * Describes what is kept of the surveys' state: the surveys that were read, the answers not yet
 * sent and the drafts. The last two share one shape, lists of given answers keyed by survey id.
 */
import { listOf } from '@/helpers/answers/listOf'
import { recordOf } from '@/helpers/answers/recordOf'
import type { KeptFields } from '@/helpers/persistence/KeptFields'
import { siteItemsOf } from '@/helpers/siteItems/siteItemsOf'
import { GivenAnswer } from './GivenAnswer'
import { SurveyItem } from './SurveyItem'
import type { SurveysState } from './SurveysState'

const givenAnswers = recordOf(listOf(GivenAnswer))

export const keptFields: KeptFields<SurveysState> = {
  answers: siteItemsOf(SurveyItem),
  own: { unsent: givenAnswers },
  writing: { drafts: givenAnswers },
}
