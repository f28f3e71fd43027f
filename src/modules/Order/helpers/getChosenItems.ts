import type { MenuModifier, MenuModifierItem } from '../types/MenuModifier'
import type { SelectedModifier } from '../types/SelectedModifier'

interface ChosenItem {
  item: MenuModifierItem
  quantity: number
}

/** The options that are chosen of a portion's groups, with how many of each. */
export const getChosenItems = (
  selectedModifiers: SelectedModifier[],
  modifiers: MenuModifier[],
): ChosenItem[] =>
  selectedModifiers.flatMap(({ modifierId, itemIds, itemQuantities }) => {
    const items = modifiers.find(({ id }) => id === modifierId)?.modifierItems ?? []
    return items
      .filter(({ id }) => itemIds.includes(String(id)))
      .map(item => ({ item, quantity: itemQuantities[item.id] ?? 0 }))
  })
