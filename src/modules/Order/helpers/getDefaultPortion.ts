/*
 * Picks the portion flagged as default; the result is undefined if none is.
 */
import type { OrderMenuItem } from '../types/OrderMenuItem'

export const getDefaultPortion = ({ productPortions }: OrderMenuItem) =>
  productPortions.find(({ isDefault }) => isDefault)
