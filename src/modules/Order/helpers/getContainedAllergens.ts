import type { MenuAllergen } from '../types/MenuAllergen'

/** Recipes also name what they are free of. */
export const getContainedAllergens = (allergens: MenuAllergen[] = []) =>
  allergens.filter(({ contains }) => contains)
