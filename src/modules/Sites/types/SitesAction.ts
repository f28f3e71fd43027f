/*
 * Types the actions on the sites and adds them to the store's.
 */
import type { Site } from '@/modules/Core/types/Site'

export type SitesAction =
  { type: 'SITE_FETCHING_SUCCESS'; sites: Site[] } | { type: 'ADD_LAST_VISITED_SITE'; site: Site }

declare module '@/helpers/store/types' {
  interface Actions {
    Sites: SitesAction
  }
}
