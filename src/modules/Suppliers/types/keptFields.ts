/*
 * Keeps the map together with its site's id, as it means nothing without it.
 */
import { string } from 'valibot'
import type { KeptFields } from '@/helpers/persistence/KeptFields'
import { SupplierMap } from './SupplierMap'
import type { SuppliersState } from './SuppliersState'

export const keptFields: KeptFields<SuppliersState> = {
  answers: { siteId: string(), siteSuppliers: SupplierMap },
}
