/*
 * Puts a headline with the count and the total above the list of amounts, in one card. Both parts
 * read the same amounts.total. The headline's price is formatted here, with the language from
 * getLanguageCode, as this component is not wrapped in withLang and gets no languageCode.
 */
import { Card } from '@/components/atoms/Card/Card'
import { getLanguageCode } from '@/helpers/languages/getLanguageCode'
import { getPrice } from '@/helpers/prices/getPrice'
import { type Amounts, OrderAmounts } from './OrderAmounts'
import { OrderHeadline } from './OrderHeadline'

interface OrderSummaryProps {
  amounts: Amounts
  deliveryOptionType?: string
  productsCount: number
  currency?: string
}

/** How much was ordered, and what it costs. */
export const OrderSummary = ({
  amounts,
  deliveryOptionType,
  productsCount,
  currency,
}: OrderSummaryProps) => (
  <Card>
    <OrderHeadline
      productsCount={productsCount}
      suffix={getPrice(amounts.total, getLanguageCode(), currency)}
    />
    <OrderAmounts amounts={amounts} deliveryOptionType={deliveryOptionType} currency={currency} />
  </Card>
)
