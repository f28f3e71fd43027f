import type { ChosenModifier } from '../types/DishChoice'
import type { MenuModifier } from '../types/MenuModifier'

/** What the menu still has of what was chosen with a dish. */
export const getOfferedModifiers = (groups: MenuModifier[], chosen: ChosenModifier[] = []) =>
  chosen.flatMap(modifier => {
    const offered = groups.find(({ id }) => id === modifier.modifierId)?.modifierItems ?? []
    const values = modifier.values.filter(({ valueId }) => offered.some(({ id }) => id === valueId))
    return values.length > 0 ? { ...modifier, values } : []
  })
