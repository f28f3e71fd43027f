import type { MenuAllergen } from '../types/MenuAllergen'
import type { ProductPortion } from '../types/ProductPortion'
import type { SelectedModifier } from '../types/SelectedModifier'
import { getChosenItems } from './getChosenItems'
import { getContainedAllergens } from './getContainedAllergens'

/**
 * What the chosen options bring and the portion itself does without, each kind once. That one option,
 * or the portion, is free of something says nothing of the others.
 */
export const getOptionAllergens = (
  portion: ProductPortion,
  selectedModifiers: SelectedModifier[],
): MenuAllergen[] => {
  const getKind = ({ id, name }: MenuAllergen) => id || name
  const known = getContainedAllergens(portion.allergens).map(getKind)
  const brought = getChosenItems(selectedModifiers, portion.modifiers)
    .flatMap(({ item }) => getContainedAllergens(item.allergens))
    .filter(allergen => !known.includes(getKind(allergen)))
  return [...new Map(brought.map(allergen => [getKind(allergen), allergen])).values()]
}
