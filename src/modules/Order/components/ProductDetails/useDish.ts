import { useState } from 'react'
import { getDefaultPortion } from '../../helpers/getDefaultPortion'
import { getInitialModifiers } from '../../helpers/getInitialModifiers'
import { getModifiersFromCart } from '../../helpers/getModifiersFromCart'
import type { OrderCartItem } from '../../types/OrderCart'
import type { OrderMenuItem } from '../../types/OrderMenuItem'
import type { SelectedModifier } from '../../types/SelectedModifier'

/** The portion and the options that are chosen of a dish; at first those of its line in the cart. */
export const useDish = ({ productPortions, ...menuItem }: OrderMenuItem, line?: OrderCartItem) => {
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
    selectPortion: (portionId: string) =>
      portionId !== portion?.portionId && setChoice({ portionId }),
    selectModifiers: (modifiers: SelectedModifier[]) => setChoice({ ...choice, modifiers }),
  }
}
