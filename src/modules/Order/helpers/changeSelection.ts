import type { ChosenModifier } from '../types/DishChoice'
import type { MenuModifier } from '../types/MenuModifier'
import type { ModifierRow } from './getModifierItems'
import { toChosenModifier } from './toChosenModifier'

const describe = ({ label, quantity }: ModifierRow) =>
  ` ${label}${quantity ? `: ${quantity}` : ''};`

/** The choices after one of a group has changed: the rows that are chosen there now. */
export const changeSelection = (
  chosen: ChosenModifier[],
  group: MenuModifier,
  rows: ModifierRow[],
): ChosenModifier[] => {
  const index = chosen.findIndex(({ modifierId }) => modifierId === group.id)
  const known = chosen[index]?.values.map(({ valueId }) => valueId) ?? []
  // What was chosen first stays first: it may have free units.
  const order = [...known, ...rows.map(({ id }) => Number(id))]
  const values = rows
    .map(({ id, quantity = 1 }) => ({ id: Number(id), quantity }))
    .sort((a, b) => order.indexOf(a.id) - order.indexOf(b.id))
  const text = rows.length > 0 ? `${group.name}:${rows.map(describe).join('')}` : ''
  const selection = toChosenModifier(group, values, text)
  return index < 0 ? [...chosen, selection] : chosen.with(index, selection)
}
