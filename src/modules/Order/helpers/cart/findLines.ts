import type { DishChoice } from '../../types/DishChoice'
import type { OrderCartItem } from '../../types/OrderCart'
import { isSameChoice } from './isSameChoice'

/** The lines of a dish: all of them, or the one in which it is wanted like this. */
export const findLines = (lines: OrderCartItem[], menuItemId: number, choice?: DishChoice) =>
  lines.filter(line => line.menuItemId === menuItemId && (!choice || isSameChoice(line, choice)))
