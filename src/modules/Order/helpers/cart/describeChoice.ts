import type { DishChoice } from '../../types/DishChoice'
import { buildProductTotalPrice } from './buildProductTotalPrice'
import { getModifiersDisplayText } from './getModifiersDisplayText'
import { toCartItemModifiers } from './toCartItemModifiers'

/** What a line of the cart says of the way in which its dish is wanted. */
export const describeChoice = ({ portion, selectedModifiers }: DishChoice) => ({
  uomId: portion.uomId,
  foodItemId: portion.foodItemId,
  description: portion.description,
  isVegan: portion.isVegan,
  isVegetarian: portion.isVegetarian,
  price: buildProductTotalPrice({ portion, selectedModifiers }),
  modifiers: selectedModifiers && toCartItemModifiers(selectedModifiers, portion.modifiers),
  modifiersDisplayText: getModifiersDisplayText(selectedModifiers),
})
