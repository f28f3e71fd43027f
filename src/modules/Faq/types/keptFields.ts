import { string } from 'valibot'
import type { KeptFields } from '@/helpers/persistence/KeptFields'
import { FaqAnswer } from './FaqCategoryItem'
import type { FaqState } from './FaqState'

export const keptFields: KeptFields<FaqState> = {
  answers: { siteId: string(), categories: FaqAnswer.entries.categories },
}
