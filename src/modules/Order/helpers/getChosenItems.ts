import type { ChosenModifier } from '../types/DishChoice'
import type { MenuModifier } from '../types/MenuModifier'

/** The options that are chosen of a portion's groups, with how many of each. */
export const getChosenItems = (chosen: ChosenModifier[], modifiers: MenuModifier[]) =>
  chosen.flatMap(({ modifierId, values }) => {
    const items = modifiers.find(({ id }) => id === modifierId)?.modifierItems ?? []
    return values.flatMap(({ valueId, quantity }) => {
      const item = items.find(({ id }) => id === valueId)
      return item ? [{ item, quantity }] : []
    })
  })
