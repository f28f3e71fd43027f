import type { ChosenOptions } from '../types/ShopCart'
import type { ShopMenuItem, ShopModifierGroup } from '../types/ShopMenu'

const countOptions = ({ options }: ShopModifierGroup, chosen: ChosenOptions) =>
  options.reduce((sum, { id }) => sum + (chosen[id] ?? 0), 0)

export const isLimitReached = (group: ShopModifierGroup, chosen: ChosenOptions) =>
  countOptions(group, chosen) >= group.selectionLimit

/** What there still is of a choice, with the options that can't be left out. */
export const renewOptions = ({ modifiers }: ShopMenuItem, chosen: ChosenOptions): ChosenOptions =>
  Object.fromEntries(
    modifiers
      .flatMap(({ options }) => options)
      .filter(({ id, minQty }) => id in chosen || minQty > 0)
      .map(({ id, minQty }) => [id, Math.max(chosen[id] ?? 0, minQty)]),
  )

/** The names of the groups of which something has to be chosen, and nothing is. */
export const getMissingGroups = ({ modifiers }: ShopMenuItem, chosen: ChosenOptions) =>
  modifiers
    .filter(group => group.isRequired && countOptions(group, chosen) === 0)
    .map(({ groupName }) => groupName)

/** The choice with more or less of an option, as far as its group allows that. */
export const changeOption = (
  group: ShopModifierGroup,
  chosen: ChosenOptions,
  id: string,
  quantity: number,
): ChosenOptions => {
  const option = group.options.find(other => other.id === id)
  const current = chosen[id] ?? 0
  if (!option || quantity < option.minQty || quantity > option.maxQty) return chosen
  if (quantity > current && group.multiple && isLimitReached(group, chosen)) return chosen
  const others =
    group.multiple || quantity < current ? [] : group.options.map(other => [other.id, 0])
  return { ...chosen, ...Object.fromEntries(others), [id]: quantity }
}
