import type { AllergenType } from '../types/AllergenType'

/** What the sample sites call the allergens that their dishes may contain. */
export const allergenNames: Partial<Record<AllergenType, string>> = {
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

export const allergens = Object.entries(allergenNames).map(([allergen, name]) => ({
  name,
  allergen,
}))
