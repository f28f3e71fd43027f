import type { MenuModifier } from '../types/MenuModifier'
import type { SelectedModifier } from '../types/SelectedModifier'

/** How many units of a group's options are chosen. */
export const getSelectedQuantity = (
  { id }: MenuModifier,
  selectedModifiers: SelectedModifier[],
) => {
  const quantities = selectedModifiers.find(({ modifierId }) => modifierId === id)?.itemQuantities
  return Object.values(quantities ?? {}).reduce((sum, quantity) => sum + quantity, 0)
}
