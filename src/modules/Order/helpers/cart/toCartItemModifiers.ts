/*
 * Turns the options selected for a dish into what a cart line stores, adding prices and free units
 * from the portion's groups.
 */
import type { MenuModifier } from '../../types/MenuModifier'
import type { OrderCartItemModifier } from '../../types/OrderCart'
import type { SelectedModifier } from '../../types/SelectedModifier'

/** What is chosen of a portion's groups, as a line of the cart keeps it. */
export const toCartItemModifiers = (
  selectedModifiers: SelectedModifier[],
  modifiers: MenuModifier[],
): OrderCartItemModifier[] =>
  selectedModifiers.map(({ modifierId, itemIds, itemQuantities, displayText }) => {
    const group = modifiers.find(({ id }) => id === modifierId)
    return {
      modifierId,
      values: itemIds.map((id, index) => {
        // Ids are text in the selection, so the menu's are converted to compare; an option not
        // found there stays, without a price.
        const option = group?.modifierItems.find(item => String(item.id) === id)
        return {
          valueId: Number(id),
          quantity: itemQuantities[id] ?? 0,
          price: option?.price,
          firstFree: option?.firstFree,
          isFirstSelected: index === 0,
        }
      }),
      firstFree: group?.firstFree,
      displayText,
    }
  })
