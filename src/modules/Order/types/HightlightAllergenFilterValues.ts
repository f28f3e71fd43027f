/** What happens to dishes that somebody can't eat. */
export const HightlightAllergenFilterValues = { Hightlight: 'highlight', Hide: 'hide' } as const
export type HightlightAllergenFilterValues =
  (typeof HightlightAllergenFilterValues)[keyof typeof HightlightAllergenFilterValues]
