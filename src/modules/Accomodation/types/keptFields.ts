/*
 * Names the list as what is kept of the state, with a schema that accepts stays without details.
 */
import { listOf } from '@/helpers/answers/listOf'
import type { KeptFields } from '@/helpers/persistence/KeptFields'
import type { AccomodationState } from './AccomodationState'
import { StayItem } from './StayItem'

export const keptFields: KeptFields<AccomodationState> = { answers: { list: listOf(StayItem) } }
