export interface OccupancyState {
  /** The address of each site's report, by the site's id; empty where it has none. */
  urls: Record<string, string>
}

declare module '@/helpers/store/types' {
  interface RootState {
    Occupancy?: OccupancyState
  }
}
