import type { OrderState } from '../types/OrderState'

/** Where somebody sits at a restaurant. A number that came without one holds wherever they order. */
export const getTableNumber = (
  { tableNumber, tableFacilityId }: Partial<OrderState> = {},
  facilityId: string,
) => (!tableFacilityId || tableFacilityId === facilityId ? tableNumber : undefined)
