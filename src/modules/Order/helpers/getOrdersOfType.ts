import { parseLocalDate } from '@/helpers/dates/parseLocalDate'
import { HistoricalOrderType } from '../types/HistoricalOrderType'
import type { PlacedOrder } from '../types/PlacedOrder'

const getPickupTime = ({ pickupDate }: PlacedOrder) =>
  pickupDate ? parseLocalDate(pickupDate, true).getTime() : 0

/** Those that are still to come, the next one first, or the others, the last one first. */
export const getOrdersOfType = (orders: PlacedOrder[], type: HistoricalOrderType) => {
  const now = Date.now()
  const isPast = type === HistoricalOrderType.Past
  return orders
    .filter(order => getPickupTime(order) < now === isPast)
    .sort((a, b) => (getPickupTime(a) - getPickupTime(b)) * (isPast ? -1 : 1))
}
