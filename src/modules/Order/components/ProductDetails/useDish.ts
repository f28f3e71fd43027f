import { useState } from 'react'
import { getDefaultPortion } from '../../helpers/getDefaultPortion'
import { getInitialModifiers } from '../../helpers/getInitialModifiers'
import { getModifiersFromCart } from '../../helpers/getModifiersFromCart'
import type { DishChoice } from '../../types/DishChoice'
import type { OrderCartItem } from '../../types/OrderCart'
import type { OrderMenuItem } from '../../types/OrderMenuItem'
import type { SelectedModifier } from '../../types/SelectedModifier'

/** The portion and the options that are chosen of a dish; at first those of its line in the cart. */
export const useDish = (
  { productPortions, ...menuItem }: OrderMenuItem,
  cartItem: OrderCartItem | undefined,
  onChange: (choice: DishChoice) => void,
) => {
  // It may be taken out of the cart meanwhile.
  const [line] = useState(cartItem)
  const [choice, setChoice] = useState<{ portionId?: string; modifiers?: SelectedModifier[] }>({})
  const ordered = productPortions.find(({ uomId }) => uomId === line?.uomId)
  const portion =
    productPortions.find(({ portionId }) => portionId === choice.portionId) ??
    ordered ??
    getDefaultPortion({ productPortions, ...menuItem })

  const getFirstModifiers = () => {
    const known = portion && portion === ordered ? getModifiersFromCart(line?.modifiers) : []
    return known.length > 0 ? known : getInitialModifiers(portion?.modifiers ?? [])
  }
  return {
    portion,
    selectedModifiers: choice.modifiers ?? getFirstModifiers(),
    /** Another portion has options of its own. */
    selectPortion: (portionId: string) => {
      const next = productPortions.find(candidate => candidate.portionId === portionId)
      if (!next || next === portion) return
      const modifiers = getInitialModifiers(next.modifiers)
      setChoice({ portionId, modifiers })
      onChange({ portion: next, selectedModifiers: modifiers })
    },
    selectModifiers: (modifiers: SelectedModifier[]) => {
      setChoice({ ...choice, modifiers })
      if (portion) onChange({ portion, selectedModifiers: modifiers })
    },
  }
}
