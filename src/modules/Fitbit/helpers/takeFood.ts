import { parseJson, pipe, safeParse, string } from 'valibot'
import { foodKey } from '../config'
import { FoodItem } from '../types/FoodItem'
import { heldItem } from './heldItem'

/** The dish, as it was chosen, that somebody wanted to log before their account was linked. */
export const takeFood = () => {
  const { success, output } = safeParse(
    pipe(string(), parseJson(), FoodItem),
    heldItem.take(foodKey),
  )
  return success ? output : undefined
}
