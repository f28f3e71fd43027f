/*
 * Turns a portion's additives into one text. The portion's own text is used if it isn't empty;
 * otherwise the flags that are set are translated, in the order of the table, and joined with
 * commas, which gives an empty text if none is set.
 */
import type { Label, TextKey } from '@/helpers/languages/types'
import type { ProductPortion } from '../types/ProductPortion'

const additives = {
  eggsAdditive: 'Ref: Additives eggs',
  fishAdditive: 'Ref: Additives fish',
  milkAdditive: 'Ref: Additives milk',
  nutsAdditive: 'Ref: Additives nuts',
  wheatAdditive: 'Ref: Additives wheat',
  peanutsAdditive: 'Ref: Additives peanuts',
  soyBeansAdditive: 'Ref: Additives soy beans',
  sesameSeedsAdditive: 'Ref: Additives sesame seeds',
} as const

/** The kitchen's own words count more than the single flags. */
export const buildAdditives = (
  portion: ProductPortion,
  label: Label<TextKey<'Order', 'ProductDetails'>>,
) =>
  portion.additives ||
  Object.entries(additives)
    .filter(([flag]) => portion[flag as keyof typeof additives])
    .map(([, text]) => label(text))
    .join(', ')
