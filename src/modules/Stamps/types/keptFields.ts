import { recordOf } from '@/helpers/answers/recordOf'
import type { KeptFields } from '@/helpers/persistence/KeptFields'
import { StampCollection } from './StampCollection'
import type { StampsState } from './StampsState'

export const keptFields: KeptFields<StampsState> = {
  answers: { collections: recordOf(StampCollection) },
}
