import { parse } from 'valibot'
import { ProductPortion } from './ProductPortion'

/** For tests: a portion of which only that is known which matters. */
export const fakePortion = (fields: object = {}) =>
  parse(ProductPortion, { portionId: 'm', foodItemId: 11, uomId: 5, allergens: [], ...fields })
