/*
 * Builds the rows of a dish's nutrition table in two lists: a fixed one whose rows are there
 * whatever is known, and one with only the further values that the portion has. Both leave the
 * writing of a value to the same helper and choose just the unit.
 */
import type { Label, TextKey } from '@/helpers/languages/types'
import type { PortionNutrition } from '../types/PortionNutrition'
import type { Nutrition } from './getNutrition'
import { writeNutrition } from './writeNutrition'

type DetailsLabel = Label<TextKey<'Order', 'ProductDetails'>>

/** The seven values that every dish has. */
export const buildNutritionList = (nutrition: Nutrition, label: DetailsLabel) => {
  const inGrams = (name: keyof PortionNutrition) => writeNutrition(nutrition, name, 'g')
  // Energy is one row with two units, kilojoules first, and the line break in the separator lets
  // them stand below each other.
  const energy = [
    writeNutrition(nutrition, 'kilojoules', 'kJ'),
    writeNutrition(nutrition, 'calories', 'kcal'),
  ]
  return [
    { id: 'calories', label: label('Ref: Nutrition Calories'), value: energy.join(' /\n  ') },
    { id: 'fat', label: label('Ref: Nutrition Fat'), value: inGrams('fat') },
    {
      id: 'saturated',
      label: label('Ref: Nutrition Saturated Fat'),
      value: inGrams('saturatedFat'),
    },
    {
      id: 'carbohydrates',
      label: label('Ref: Nutrition Carbohydrates'),
      value: inGrams('carbohydrates'),
    },
    { id: 'sugar', label: label('Ref: Nutrition Sugar'), value: inGrams('sugar') },
    { id: 'protein', label: label('Ref: Nutrition Protein'), value: inGrams('protein') },
    { id: 'sodium', label: label('Ref: Nutrition Sodium'), value: inGrams('sodium') },
  ]
}

/**
 * The keys are field names of the portion, by which the rows are filtered, and their order is that
 * of the rows. A value that is missing or 0 leaves its row out.
 */
const details = {
  calcium: 'Ref: Nutrition Calcium',
  cholesterol: 'Ref: Nutrition cholesterol',
  dietaryFiber: 'Ref: Nutrition dietaryFiber',
  iron: 'Ref: Nutrition iron',
  potassium: 'Ref: Nutrition potassium',
  vitaminA: 'Ref: Nutrition vitaminA',
  vitaminC: 'Ref: Nutrition vitaminC',
} as const

/** What else is known of the portion itself. An option alone adds no row. */
export const buildDetailsNutritionList = (nutrition: Nutrition, label: DetailsLabel) =>
  Object.entries(details)
    .map(([name, text]) => ({ id: name as keyof typeof details, text }))
    .filter(({ id }) => nutrition.portion[id])
    .map(({ id, text }) => ({
      id,
      label: label(text),
      value: writeNutrition(nutrition, id, 'mg'),
    }))
