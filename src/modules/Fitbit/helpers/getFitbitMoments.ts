import { runtimeKey } from '@/helpers/languages/runtimeKey'
import type { Label } from '@/helpers/languages/types'

const moments = ['Breakfast', 'Morning Snack', 'Lunch', 'Afternoon Snack', 'Dinner', 'Anytime']

/** The meals of the food log, by its own numbers. */
export const getFitbitMoments = (label: Label) =>
  moments.map((name, index) => ({ value: `${index + 1}`, label: label(runtimeKey(name)) }))
