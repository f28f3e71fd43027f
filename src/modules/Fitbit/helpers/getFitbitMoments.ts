import type { Label, TextKey } from '@/helpers/languages/types'

const moments = [
  'Breakfast',
  'Morning Snack',
  'Lunch',
  'Afternoon Snack',
  'Dinner',
  'Anytime',
] as const

/** The meals of the food log, by its own numbers. */
export const getFitbitMoments = (label: Label<TextKey<'Fitbit', 'FitbitModal'>>) =>
  moments.map((name, index) => ({ value: `${index + 1}`, label: label(name) }))
