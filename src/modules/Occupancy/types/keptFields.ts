/*
 * Describes how the kept `urls` of the state are checked: as a record of strings.
 */
import { string } from 'valibot'
import { recordOf } from '@/helpers/answers/recordOf'
import type { KeptFields } from '@/helpers/persistence/KeptFields'
import type { OccupancyState } from './OccupancyState'

export const keptFields: KeptFields<OccupancyState> = { answers: { urls: recordOf(string()) } }
