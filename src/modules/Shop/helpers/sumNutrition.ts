/*
 * Adds up the nutrition of a dish and its chosen options, key by key in the order of
 * nutritionKeys. Each text is split into number and unit, multiplied by its count, summed and
 * written as text again.
 */
import { formatNumber } from '@/helpers/languages/formatNumber'
import type { ChosenOptions } from '../types/ShopCart'
import type { NutritionFact, ShopMenuItem } from '../types/ShopMenu'
import { nutritionKeys } from './standardizeNutritionFacts'

const read = (value: string) => {
  // '12.5g' gives 12.5 and 'g'; a text without a leading number counts as 0.
  const [, amount = '', unit = ''] = /^\s*(-?\d*\.?\d+)?(.*)$/.exec(value) ?? []
  return { amount: Number(amount), unit }
}

/** What is in a dish together with its options, as it is shown. */
export const sumNutrition = (
  { nutritionFacts, modifiers }: ShopMenuItem,
  chosen: ChosenOptions,
): NutritionFact[] => {
  const options = modifiers.flatMap(group => group.options).filter(({ id }) => chosen[id])
  return nutritionKeys.flatMap(key => {
    const find = (facts: NutritionFact[]) => facts.find(fact => fact.key === key)?.value
    const parts = [
      { value: find(nutritionFacts), count: 1 },
      ...options.map(option => ({
        value: find(option.nutritionFacts),
        count: chosen[option.id] ?? 0,
      })),
    ].flatMap(({ value, count }) => (value ? [{ ...read(value), count }] : []))
    // A value that neither the dish nor an option states is left out, not shown as 0.
    if (parts.length === 0) return []
    // Nothing is converted, so a key needs the same unit throughout.
    const amount = parts.reduce((sum, part) => sum + part.amount * part.count, 0)
    const unit = parts.find(part => part.unit)?.unit ?? ''
    return [{ key, value: `${formatNumber(Math.round(amount * 100) / 100)}${unit}` }]
  })
}
