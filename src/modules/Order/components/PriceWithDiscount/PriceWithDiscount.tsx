/*
 * Writes a price or, with a discount, the reduced price followed by the original one struck
 * through.
 */
import { getPrice } from '@/helpers/prices/getPrice'

interface PriceWithDiscountProps {
  /** What is left of the price after a promotion. */
  discountPrice?: number
  originalPrice?: number
  languageCode: string
  currency?: string
}

export const PriceWithDiscount = ({
  discountPrice,
  originalPrice,
  languageCode,
  currency,
}: PriceWithDiscountProps) => {
  const original = getPrice(originalPrice, languageCode, currency)
  // Compares with undefined, so that a discountPrice of 0 still counts as a discount.
  return discountPrice === undefined ? (
    <span>{original}</span>
  ) : (
    <span>
      {getPrice(discountPrice, languageCode, currency)} <s>{original}</s>
    </span>
  )
}
