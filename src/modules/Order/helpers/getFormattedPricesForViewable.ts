import type { Label, TextKey } from '@/helpers/languages/types'
import { getPrice } from '@/helpers/prices/getPrice'
import type { OrderMenuItem } from '../types/OrderMenuItem'

interface PriceOptions extends Pick<OrderMenuItem, 'price' | 'viewablePrices'> {
  languageCode: string
  currency?: string
  label: Label<TextKey<'Order', 'ProductTile'>>
}

/** The price of a dish that is only there to be looked at: the lowest, if it has several. */
export const getFormattedPricesForViewable = ({
  price,
  viewablePrices,
  languageCode,
  currency,
  label,
}: PriceOptions) => {
  const prices = viewablePrices.map(({ value }) => value)
  const lowest = prices.length > 0 ? Math.min(...prices) : price
  const text = getPrice(lowest || undefined, languageCode, currency)
  return text && prices.length > 1 ? `${label('Ref: From')} ${text}` : text
}
