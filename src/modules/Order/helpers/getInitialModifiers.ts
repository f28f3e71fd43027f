import type { MenuModifier } from '../types/MenuModifier'
import type { SelectedModifier } from '../types/SelectedModifier'

/** What a portion always comes with: the options that have a minimum. */
export const getInitialModifiers = (modifiers: MenuModifier[]): SelectedModifier[] =>
  modifiers.flatMap(({ id: modifierId, modifierItems }) => {
    const items = modifierItems.filter(({ min }) => min > 0)
    if (items.length === 0) return []
    return {
      modifierId,
      itemIds: items.map(({ id }) => String(id)),
      itemQuantities: Object.fromEntries(items.map(({ id, min }) => [id, min])),
    }
  })
