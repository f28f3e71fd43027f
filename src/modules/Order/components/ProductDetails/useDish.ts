import { useState } from 'react'
import { getDefaultPortion } from '../../helpers/getDefaultPortion'
import { getOfferedModifiers } from '../../helpers/getOfferedModifiers'
import { getUsualChoice } from '../../helpers/getUsualChoice'
import { renewChoice } from '../../helpers/renewChoice'
import type { DishChoice } from '../../types/DishChoice'
import type { OrderCartItem } from '../../types/OrderCart'
import type { OrderMenuItem } from '../../types/OrderMenuItem'

/** How a dish is wanted, and the portion of that; at first as its line in the cart says. */
export const useDish = (menuItem: OrderMenuItem, cartItem: OrderCartItem | undefined) => {
  // It may be taken out of the cart meanwhile.
  const [ordered] = useState<DishChoice | undefined>(cartItem)
  const [changed, choose] = useState<DishChoice>()
  const known = changed ?? ordered
  const portion =
    menuItem.productPortions.find(({ uomId }) => uomId === known?.uomId) ??
    getDefaultPortion(menuItem)
  if (!portion) return { choose }
  const isComplete = known?.uomId === portion.uomId && (changed || known.modifiers?.length)
  return {
    portion,
    choice: isComplete
      ? renewChoice(portion, {
          ...known,
          modifiers: getOfferedModifiers(portion.modifiers, known.modifiers),
        })
      : getUsualChoice(portion),
    choose,
  }
}
