import type { DishChoice } from '../../types/DishChoice'
import type { OrderMenuItem } from '../../types/OrderMenuItem'
import { renewChoice } from '../renewChoice'
import { buildProductTotalPrice } from './buildProductTotalPrice'
import { isCustomizable } from './isCustomizable'

/** What a line of the cart says of the way in which its dish is wanted, if it can still be had so. */
export const describeChoice = (menuItem: OrderMenuItem, choice: DishChoice) => {
  const portion = menuItem.productPortions.find(({ uomId }) => uomId === choice.uomId)
  if (!portion) return
  const { description, isVegan, isVegetarian } = portion
  const { uomId, foodItemId, modifiers } = renewChoice(portion, choice)
  const price = isCustomizable(menuItem)
    ? buildProductTotalPrice(portion.price, modifiers)
    : menuItem.price
  const hasSizes = menuItem.productPortions.length > 1
  return {
    uomId,
    foodItemId,
    modifiers,
    description,
    portion: hasSizes ? portion.portion : '',
    portionSize: hasSizes ? portion.portionSize : '',
    isVegan,
    isVegetarian,
    price,
  }
}
