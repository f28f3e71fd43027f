/*
 * Describes the start and the end of a request for suppliers; both name the site, so they can be
 * matched.
 */
import type { SupplierMap } from './SupplierMap'

export type SuppliersAction =
  | { type: 'FETCHING_SUPPLIERS_STARTED'; siteId: string }
  | { type: 'SUPPLIERS_FETCHING_FINISHED'; siteId: string; siteSuppliers: SupplierMap }

declare module '@/helpers/store/types' {
  interface Actions {
    Suppliers: SuppliersAction
  }
}
