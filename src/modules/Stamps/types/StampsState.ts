import type { StampCollection } from './StampCollection'

export interface StampsState {
  /** By the site's id. */
  collections: Record<string, StampCollection>
}

declare module '@/helpers/store/types' {
  interface RootState {
    Stamps?: StampsState
  }
}
