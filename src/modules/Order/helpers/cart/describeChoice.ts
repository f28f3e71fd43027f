import type { DishChoice } from '../../types/DishChoice'
import type { ProductPortion } from '../../types/ProductPortion'
import { buildProductTotalPrice } from './buildProductTotalPrice'

/** What a line of the cart says of the way in which its dish is wanted. */
export const describeChoice = (
  portion: ProductPortion,
  { uomId, foodItemId, modifiers }: DishChoice,
) => ({
  uomId,
  foodItemId,
  modifiers,
  description: portion.description,
  isVegan: portion.isVegan,
  isVegetarian: portion.isVegetarian,
  price: buildProductTotalPrice(portion.price, modifiers),
})
