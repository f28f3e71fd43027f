import type { SupplierItem } from '../types/SupplierMap'

/** The back end has no ids for suppliers, but no two of them stand in the same place. */
export const getSupplierId = ({
  latitude,
  longitude,
}: Pick<SupplierItem, 'latitude' | 'longitude'>) => `${latitude}${longitude}`
