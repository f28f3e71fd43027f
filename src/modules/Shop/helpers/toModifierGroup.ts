/*
 * Turns a group of options from the back end into the shop's own form. The kind of control is
 * settled first, because it decides whether an option can be taken several times or just once.
 * Limits that are missing or zero are replaced by the defaults from the config.
 */
import { defaultValues } from '../config'
import type { ModifierGroup } from '../types/FacilityMenu'
import type { ShopModifierGroup } from '../types/ShopMenu'
import { standardizeAllergens } from './standardizeAllergens'
import { standardizeNutritionFacts } from './standardizeNutritionFacts'

const getType = ({
  type,
  selectionlimit: limit,
  isrequired: isRequired,
}: ModifierGroup): ShopModifierGroup['type'] => {
  // This goes first, so a required group with a limit of 1 is a radio even if its type is 2.
  if (limit === 1 && isRequired) return 'radio'
  // An optional group with a limit of 1 is a checkbox, so that its option can be taken off again.
  return type === 2 || limit === 1 ? 'checkbox' : 'qtySelector'
}

/** A group of options as the back end describes it, with the limits that it leaves out. */
export const toModifierGroup = (group: ModifierGroup): ShopModifierGroup => {
  const type = getType(group)
  // Other types ignore the option's own minimum and maximum and use 0 and 1.
  const isCounted = type === 'qtySelector'
  return {
    id: group.modifierid,
    sourceSystemKey: group.sourcesystemkey,
    groupName: group.name,
    isRequired: group.isrequired,
    selectionLimit: group.selectionlimit || defaultValues.maxModifierGroupQuantity,
    multiple: type !== 'radio' && group.selectionlimit !== 1,
    type,
    options: group.values
      .toSorted((a, b) => a.sortorder - b.sortorder)
      .map(option => ({
        id: String(option.valueid),
        sourceSystemKey: option.sourcesystemkey,
        name: option.name,
        price: option.price,
        allergens: standardizeAllergens(option.allergens),
        nutritionFacts: standardizeNutritionFacts(option),
        minQty: isCounted ? Math.max(option.minimumquantity, 0) : 0,
        maxQty: isCounted
          ? option.maximumquantity > 0
            ? option.maximumquantity
            : defaultValues.maxModifierQuantity
          : 1,
      })),
  }
}
