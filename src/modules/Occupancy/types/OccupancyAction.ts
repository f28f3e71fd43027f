/**
 * Carries one site's report address, and joins the store's `Actions` by declaration merging.
 */
export interface OccupancyAction {
  type: 'OCCUPANCY_URL_FETCHED'
  siteId: string
  url: string
}

declare module '@/helpers/store/types' {
  interface Actions {
    Occupancy: OccupancyAction
  }
}
