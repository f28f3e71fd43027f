/*
 * Turns one modifier group and the current choice into list rows. The kind of control is settled
 * once for the whole group. The group's total then decides whether it is full or at its minimum,
 * and both answers set the bounds of its rows. Nothing is remembered between calls, so the rows
 * have to be built again after each change of the selection.
 */
import { ListControlType } from '@/components/organisms/List/ListControlType'
import type { ListItem, ListItemControl } from '@/components/organisms/List/ListItem'
import type { Label } from '@/helpers/languages/types'
import { getPrice } from '@/helpers/prices/getPrice'
import type { ChosenModifier } from '../types/DishChoice'
import type { MenuModifier, MenuModifierItem } from '../types/MenuModifier'
import { getAllergenIcon } from './getAllergenIcon'
import { getContainedAllergens } from './getContainedAllergens'
import { getSelectedQuantity } from './getSelectedQuantity'

export interface ModifierRow extends ListItem {
  id: string
  label: string
}

interface ModifierContext {
  selectedModifiers: ChosenModifier[]
  label: Label
  languageCode: string
  currency?: string
}

const getControlType = ({ isRequired, selectionLimit, modifierItems }: MenuModifier) => {
  // One option that has a minimum, or may be taken twice, gives the whole group quantity controls.
  // So does an optional group with a limit of 1, as neither case below fits it.
  const areSingle = modifierItems.every(({ min, max }) => min === 0 && max === 1)
  if (areSingle && isRequired && selectionLimit === 1) return ListControlType.RADIO
  if (areSingle && selectionLimit > 1) return ListControlType.CHECKBOX
  return ListControlType.QUANTITY
}

/** The options of a group, with what they are chosen with. */
export const getModifierItems = (
  modifier: MenuModifier,
  { selectedModifiers, label, languageCode, currency }: ModifierContext,
): ModifierRow[] => {
  const type = getControlType(modifier)
  const chosen = selectedModifiers.find(({ modifierId }) => modifierId === modifier.id)?.values
  const getQuantity = (id: number) => chosen?.find(({ valueId }) => valueId === id)?.quantity
  const total = getSelectedQuantity(modifier, selectedModifiers)
  // A maximum of 0 means that there is none. With a maximum of 4, a total of 3 leaves room and 4
  // does not.
  const isFull = modifier.max > 0 && total >= modifier.max
  // Where exactly so many are wanted, one has to be taken away before another one can be chosen.
  const isAtMinimum = total <= modifier.min && !isFull

  const getControl = ({ id, name, min, max }: MenuModifierItem): ListItemControl => {
    if (type !== ListControlType.QUANTITY) {
      // Being listed is what counts as ticked, whatever the quantity says.
      const checked = getQuantity(id) !== undefined
      return { type, props: { name: `modifier-${modifier.id}`, checked } }
    }
    const value = getQuantity(id) ?? min
    // A bound equal to the value blocks that direction. With a group of 2 to 4 and this option at
    // 2, a total of 2 gives a lower bound of 2; at a total of 4 the option's own minimum is back
    // and the upper bound is 2.
    return {
      type,
      props: {
        value,
        min: isAtMinimum ? value : min,
        max: isFull ? value : max || undefined,
        itemName: name,
        increaseLabel: label('add one'),
        decreaseLabel: label('remove one'),
      },
    }
  }

  return modifier.modifierItems.map(item => {
    const allergens = getContainedAllergens(item.allergens)
    const control = getControl(item)
    // Undefined for what isn't chosen. In a full checkbox group, rows without a quantity are
    // disabled, while ticked ones stay open to be unticked.
    const quantity = getQuantity(item.id)
    return {
      id: String(item.id),
      label: item.name,
      // The icons say nothing to those who can't see them.
      'aria-label': [item.name, ...allergens.map(({ name }) => name)].join(', '),
      value: getPrice(item.price, languageCode, currency),
      icons: allergens.map(({ id }) => ({ icon: getAllergenIcon(id), afterLabel: true })),
      control,
      quantity: type === ListControlType.QUANTITY ? quantity : undefined,
      disabled: type === ListControlType.CHECKBOX && isFull && !quantity,
    }
  })
}
