import { getPrice } from '@/helpers/prices/getPrice'
import type { OrderMenuItem } from '../types/OrderMenuItem'
import type { ProductPortion } from '../types/ProductPortion'

/** What a portion costs: the usual one its price, any other what it costs more or less. */
export const portionPrice = (
  { price, isDefault }: ProductPortion,
  menuItem: OrderMenuItem,
  languageCode: string,
  currency?: string,
) => {
  const isDifference = !isDefault && menuItem.price !== 0
  const amount = isDifference ? price - menuItem.price : price
  const text = price ? getPrice(amount, languageCode, currency) : ''
  const sign = !isDefault && amount >= 0 ? '+' : ''
  return text && ` (${sign}${text})`
}
