import type { OrderMenuItem } from '../../types/OrderMenuItem'
import { getDefaultPortion } from '../getDefaultPortion'

/** Whether there is anything to choose of a dish. */
export const isCustomizable = (menuItem: OrderMenuItem) =>
  menuItem.productPortions.length > 1 || Boolean(getDefaultPortion(menuItem)?.modifiers.length)
