/*
 * Describes what is kept of the sites: `list` as something answered, `visited` as the app's own.
 */
import { listOf } from '@/helpers/answers/listOf'
import type { KeptFields } from '@/helpers/persistence/KeptFields'
import { Site } from '@/modules/Core/types/Site'
import type { SitesState } from './SitesState'

export const keptFields: KeptFields<SitesState> = {
  answers: { list: listOf(Site) },
  own: { visited: listOf(Site) },
}
