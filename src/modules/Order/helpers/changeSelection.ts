import type { MenuModifier } from '../types/MenuModifier'
import type { SelectedModifier } from '../types/SelectedModifier'
import type { ModifierRow } from './getModifierItems'

const describe = ({ label, quantity }: ModifierRow) =>
  ` ${label}${quantity ? `: ${quantity}` : ''};`

/** The choices after one of a group has changed: the rows that are chosen there now. */
export const changeSelection = (
  selectedModifiers: SelectedModifier[],
  { id: modifierId, name }: MenuModifier,
  rows: ModifierRow[],
  changedId: string,
): SelectedModifier[] => {
  const index = selectedModifiers.findIndex(selection => selection.modifierId === modifierId)
  const known = selectedModifiers[index]?.itemIds ?? []
  const selection: SelectedModifier = {
    modifierId,
    // What was chosen first stays first: it may have free units.
    itemIds: [...new Set([...known, changedId])].filter(id => rows.some(row => row.id === id)),
    itemQuantities: Object.fromEntries(rows.map(({ id, quantity = 1 }) => [id, quantity])),
    displayText: rows.length > 0 ? `${name}:${rows.map(describe).join('')}` : '',
  }
  return index < 0 ? [...selectedModifiers, selection] : selectedModifiers.with(index, selection)
}
