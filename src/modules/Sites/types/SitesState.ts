import type { Site } from '@/modules/Core/types/Site'

export interface SitesState {
  /** The sites that the user may choose. */
  list: Site[]
  /** Where the user was before, the last one first. */
  visited: Site[]
}

declare module '@/helpers/store/types' {
  interface RootState {
    Sites?: SitesState
  }
}
