/** The names of those that something contains: the list also names what it is free of. */
export const standardizeAllergens = (allergens: { name: string; contains: boolean }[]) =>
  allergens.filter(({ contains }) => contains).map(({ name }) => name)
