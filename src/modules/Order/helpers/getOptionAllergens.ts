import type { ChosenModifier } from '../types/DishChoice'
import type { MenuAllergen } from '../types/MenuAllergen'
import type { ProductPortion } from '../types/ProductPortion'
import { getChosenItems } from './getChosenItems'
import { getContainedAllergens } from './getContainedAllergens'

/**
 * What the chosen options bring and the portion itself does without. That one option, or the portion,
 * is free of something says nothing of the others.
 */
export const getOptionAllergens = (
  portion: ProductPortion,
  selectedModifiers: ChosenModifier[] = [],
): MenuAllergen[] => {
  const known = getContainedAllergens(portion.allergens)
  const items = getChosenItems(selectedModifiers, portion.modifiers)
  const brought = getContainedAllergens(items.flatMap(({ item }) => item.allergens ?? []))
  return brought.filter(
    ({ id, name }) => !known.some(allergen => allergen.id === id && allergen.name === name),
  )
}
