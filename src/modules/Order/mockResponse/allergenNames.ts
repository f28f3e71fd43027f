/** What the sample sites call the allergens that their dishes may contain. */
export const allergenNames = {
  Gluten: 'Gluten',
  Milk: 'Milk',
  Eggs: 'Eggs',
  Nuts: 'Nuts',
  Peanut: 'Peanuts',
  Fish: 'Fish',
  Crustaceans: 'Crustaceans',
  Soybean: 'Soya',
  Sesame: 'Sesame',
  Celery: 'Celery',
  Mustard: 'Mustard',
  Sulphites: 'Sulphites',
  Oats: 'Oats',
  Pork: 'Pork',
}
export type AllergenKind = keyof typeof allergenNames

export const allergens = Object.entries(allergenNames).map(([allergen, name]) => ({
  name,
  allergen,
}))
