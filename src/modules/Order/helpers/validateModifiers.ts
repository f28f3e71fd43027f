import type { Label, TextKey } from '@/helpers/languages/types'
import type { ChosenModifier } from '../types/DishChoice'
import type { MenuModifier } from '../types/MenuModifier'
import { getSelectedQuantity } from './getSelectedQuantity'

/** What the groups say of which too little is chosen, by the ids of the groups. */
export const validateModifiers = (
  modifiers: MenuModifier[],
  selectedModifiers: ChosenModifier[],
  label: Label<TextKey<'Order', 'ProductDetails'>>,
): Record<number, string> =>
  Object.fromEntries(
    modifiers
      .filter(modifier => getSelectedQuantity(modifier, selectedModifiers) < modifier.min)
      .map(({ id, min }) => {
        const what = label(min > 1 ? 'Ref: ingredients' : 'Ref: Ingredient')
        return [id, `${label('Ref: you have to add at least')} ${min} ${what}`]
      }),
  )
