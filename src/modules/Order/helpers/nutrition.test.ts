/*
 * Checks nutrition amounts in two forms: as text in the user's language, and as facts for a food
 * log that must not depend on it.
 */
import { expect, test } from 'vitest'
import { speakForTest } from '@/helpers/languages/speakForTest'
import { fakePortion } from '../types/fakePortion'
import { getAllNutritionFacts } from './getAllNutritionFacts'
import { writeNutrition } from './writeNutrition'

// The second row is 12 × 100 / 300 = 4. A factor of 0 or undefined leaves the sum as it is, and a
// missing amount counts as 0.
test.for([
  [12, 0.5, 1, '12.50 g'],
  [12, undefined, 100 / 300, '4 g'],
  [10, undefined, 100 / 300, '3.33 g'],
  [12, undefined, 0, '12 g'],
  [undefined, 5, undefined, '5 g'],
] as const)(
  '%s in the portion and %s in its options, times %s, is %s',
  ([fat, added, factor, text]) => {
    const nutrition = { portion: { fat }, options: { fat: added }, factor }
    speakForTest('en-US')
    expect(writeNutrition(nutrition, 'fat', 'g')).toBe(text)
    speakForTest('de-DE')
    // Each text has at most one point, so replacing the first is enough.
    expect(writeNutrition(nutrition, 'fat', 'g')).toBe(text.replace('.', ','))
  },
)

test('a food log gets a dish with its options, and vitamins in its own unit, in no language', () => {
  // German would write a comma, so "8.13 " below shows that the language has no say.
  speakForTest('de-DE')
  const portion = fakePortion({
    nutritions: { calories: 300, fat: 8.125, vitaminA: 12 },
    modifiers: [{ id: 1, modifierItems: [{ id: 2, nutritions: { calories: 120, calcium: 5 } }] }],
  })
  // Two units of 120 on top of 300 calories make 540.
  const twice = [{ modifierId: 1, values: [{ valueId: 2, quantity: 2, isFirstSelected: true }] }]
  const facts = getAllNutritionFacts(portion, twice)
  expect(facts[0]).toEqual({ id: 'calories', value: '540 ' })
  expect(facts[1]).toEqual({ id: 'totalFat', value: '8.13 ' })
  // An option alone adds no row.
  expect(facts.slice(7)).toEqual([{ id: 'vitaminA', value: '18.00' }])
})
