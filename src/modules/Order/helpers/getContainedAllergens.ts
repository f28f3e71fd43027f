import type { MenuAllergen } from '../types/MenuAllergen'

/** Each one once; a kind may be there under several names. Recipes also name what they are free of. */
export const getContainedAllergens = (allergens: MenuAllergen[] = []) => {
  const contained = allergens.filter(({ contains }) => contains)
  return [...new Map(contained.map(allergen => [JSON.stringify(allergen), allergen])).values()]
}
