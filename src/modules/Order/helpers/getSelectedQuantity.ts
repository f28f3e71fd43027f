import type { ChosenModifier } from '../types/DishChoice'
import type { MenuModifier } from '../types/MenuModifier'

/** How many units of a group's options are chosen. */
export const getSelectedQuantity = ({ id }: MenuModifier, chosen: ChosenModifier[]) =>
  (chosen.find(({ modifierId }) => modifierId === id)?.values ?? []).reduce(
    (sum, { quantity }) => sum + quantity,
    0,
  )
