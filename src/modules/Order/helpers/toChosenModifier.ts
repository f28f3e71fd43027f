import type { ChosenModifier } from '../types/DishChoice'
import type { MenuModifier } from '../types/MenuModifier'

/** What is chosen of a group, with what the menu says of it. */
export const toChosenModifier = (
  { id: modifierId, firstFree, modifierItems }: MenuModifier,
  chosen: { id: number; quantity: number }[],
  displayText?: string,
): ChosenModifier => ({
  modifierId,
  values: chosen.map(({ id, quantity }, index) => {
    const option = modifierItems.find(item => item.id === id)
    return {
      valueId: id,
      quantity,
      price: option?.price,
      firstFree: option?.firstFree,
      isFirstSelected: index === 0,
    }
  }),
  firstFree,
  displayText,
})
