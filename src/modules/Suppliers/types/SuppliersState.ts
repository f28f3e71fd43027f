import type { SupplierMap } from './SupplierMap'

export interface SuppliersState {
  /** The site that was asked for last. */
  siteId?: string
  /** Its map; absent until there is an answer. */
  siteSuppliers?: SupplierMap
}

declare module '@/helpers/store/types' {
  interface RootState {
    Suppliers?: SuppliersState
  }
}
