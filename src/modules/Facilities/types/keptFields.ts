/*
 * Says what is kept of the facilities state: its answers, described by the `Facility` schema
 * through `siteItemsOf`.
 */
import type { KeptFields } from '@/helpers/persistence/KeptFields'
import { siteItemsOf } from '@/helpers/siteItems/siteItemsOf'
import type { FacilitiesState } from './FacilitiesState'
import { Facility } from './Facility'

export const keptFields: KeptFields<FacilitiesState> = { answers: siteItemsOf(Facility) }
