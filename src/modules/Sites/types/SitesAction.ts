import type { PersistLocally } from '@/helpers/store/types'
import type { Site } from '@/modules/Core/types/Site'

export type SitesAction =
  | { type: 'SITES_FETCHING' }
  | { type: 'SITE_FETCHING_SUCCESS'; sites: Site[]; persistLocally: PersistLocally }
  | { type: 'SITES_FETCHED'; persistLocally: PersistLocally }
  | { type: 'SITES_UPDATING' }
  | { type: 'SITES_UPDATING_SUCCESS'; moduleId: 'Sites' }
  | { type: 'ADD_LAST_VISITED_SITE'; site: Site; moduleId: 'Sites' }
