/*
 * Defines the groups of options that sample dishes can offer, such as sides, toppings and extras.
 * Dishes refer to these shared objects, and toProduct turns each group into a modifier of a
 * portion, with ids of its own per dish. Fields that are left out get their defaults there: 0 for
 * numbers, false for isRequired and an empty list for allergens.
 */
import type { AllergenKind } from './allergenNames'

interface Option {
  name: string
  /**
   * On top of the price of the dish, which doesn't include it.
   */
  price?: number
  /** In grams: fat, carbohydrates, protein. */
  nutrition?: readonly [number, number, number]
  /**
   * Reported with the option only; they aren't added to the allergens of the dish.
   */
  allergens?: AllergenKind[]
  /** How many there are at least, and how many at most. */
  min?: number
  max?: number
}

export interface OptionGroup {
  name: string
  /**
   * Goes together with a min of 1 in the groups below: validateModifiers looks at min alone, so
   * isRequired by itself would bring up no message.
   */
  isRequired?: boolean
  /** How many different ones. */
  limit: number
  /**
   * Compared with the quantity that is chosen of the whole group.
   */
  min?: number
  max?: number
  firstFree?: number
  options: Option[]
}

/**
 * With nothing chosen, the quantity 0 is below the min of 1, so validateModifiers returns a
 * message for this group, in the singular as min isn't above 1.
 */
export const side: OptionGroup = {
  name: 'Your side',
  isRequired: true,
  limit: 1,
  min: 1,
  max: 1,
  options: [
    { name: 'Buttered potatoes', nutrition: [6, 26, 3], allergens: ['Milk'], max: 1 },
    { name: 'Basmati rice', nutrition: [1, 39, 4], max: 1 },
    { name: 'Steamed greens', nutrition: [2, 6, 4], max: 1 },
    { name: 'Hand-cut fries', price: 0.8, nutrition: [13, 34, 4], max: 1 },
  ],
}

/**
 * Has no min, so it becomes 0 and the group can be skipped.
 */
export const saladToppings: OptionGroup = {
  name: 'On top',
  limit: 4,
  max: 3,
  options: [
    { name: 'Toasted walnuts', price: 0.9, nutrition: [10, 2, 2], allergens: ['Nuts'], max: 1 },
    { name: 'Soft-boiled egg', price: 0.9, nutrition: [5, 1, 6], allergens: ['Eggs'], max: 1 },
    { name: 'Grilled chicken', price: 2.4, nutrition: [3, 0, 22], max: 1 },
    { name: 'Crisp chickpeas', price: 0.7, nutrition: [3, 14, 5], max: 1 },
  ],
}

/**
 * The one group here with a firstFree; toChosenModifier hands it on with what is chosen.
 */
export const pizzaExtras: OptionGroup = {
  name: 'Extras',
  limit: 1,
  max: 4,
  firstFree: 1,
  options: [
    { name: 'Rocket', price: 0.5, nutrition: [0, 1, 1] },
    { name: 'Olives', price: 0.6, nutrition: [4, 1, 0], max: 2 },
    { name: 'Buffalo mozzarella', price: 1.6, nutrition: [12, 1, 9], allergens: ['Milk'], max: 2 },
    { name: 'Anchovies', price: 1.2, nutrition: [2, 0, 6], allergens: ['Fish'], max: 2 },
  ],
}

export const bowlBase: OptionGroup = {
  name: 'Your base',
  isRequired: true,
  limit: 1,
  min: 1,
  max: 1,
  options: [
    { name: 'Sushi rice', nutrition: [1, 52, 5], max: 1 },
    { name: 'Soba noodles', nutrition: [1, 44, 9], allergens: ['Gluten'], max: 1 },
    { name: 'Mixed leaves', nutrition: [0, 3, 2], max: 1 },
  ],
}

/**
 * Four options with a max of 1 each, so the limit and max of 4 leave room for one of everything.
 */
export const bowlExtras: OptionGroup = {
  name: 'Make it yours',
  limit: 4,
  max: 4,
  options: [
    { name: 'Avocado', price: 1.5, nutrition: [11, 6, 2], max: 1 },
    { name: 'Roasted peanuts', price: 0.6, nutrition: [8, 3, 4], allergens: ['Peanut'], max: 1 },
    { name: 'Edamame', price: 1.1, nutrition: [3, 5, 7], allergens: ['Soybean'], max: 1 },
    { name: 'Sesame and seaweed', price: 0.4, nutrition: [3, 2, 1], allergens: ['Sesame'], max: 1 },
  ],
}

export const milk: OptionGroup = {
  name: 'Milk',
  isRequired: true,
  limit: 1,
  min: 1,
  max: 1,
  options: [
    { name: 'Whole milk', nutrition: [6, 8, 6], allergens: ['Milk'], max: 1 },
    { name: 'Oat drink', nutrition: [3, 13, 1], allergens: ['Oats'], max: 1 },
    { name: 'Soya drink', nutrition: [3, 4, 6], allergens: ['Soybean'], max: 1 },
  ],
}
