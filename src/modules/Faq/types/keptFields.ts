/*
 * Says what is kept of the Faq state: the lists by site, described by the answer's own schema.
 */
import { recordOf } from '@/helpers/answers/recordOf'
import type { KeptFields } from '@/helpers/persistence/KeptFields'
import { FaqAnswer } from './FaqCategoryItem'
import type { FaqState } from './FaqState'

export const keptFields: KeptFields<FaqState> = {
  answers: { categories: recordOf(FaqAnswer.entries.categories) },
}
