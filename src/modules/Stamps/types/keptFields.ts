/*
 * Gives the schemas for the kept parts of the stamps state: cards count as answers, redemptions as
 * the app's own, both by site id.
 */
import { recordOf } from '@/helpers/answers/recordOf'
import type { KeptFields } from '@/helpers/persistence/KeptFields'
import { StampCollection } from './StampCollection'
import { Redemption, type StampsState } from './StampsState'

export const keptFields: KeptFields<StampsState> = {
  answers: { collections: recordOf(StampCollection) },
  own: { redemptions: recordOf(Redemption) },
}
