/*
 * Chooses the single price for a dish's heading. An orderable menu uses the dish's own price, any
 * other menu that of the portion, and a dish with several viewable prices gets an empty text.
 */
import { getPrice } from '@/helpers/prices/getPrice'
import type { OrderMenu } from '../types/OrderMenu'
import type { OrderMenuItem } from '../types/OrderMenuItem'
import type { ProductPortion } from '../types/ProductPortion'

interface TitlePriceOptions {
  menu: OrderMenu
  menuItem: OrderMenuItem
  portion: ProductPortion | undefined
  languageCode: string
  currency?: string
}

/** What stands beside the name of a dish; several prices are listed further below. */
export const getTitlePrice = ({
  menu,
  menuItem,
  portion,
  languageCode,
  currency,
}: TitlePriceOptions) => {
  if (menu.isOrderable) return getPrice(menuItem.price || undefined, languageCode, currency)
  if (menuItem.viewablePrices.length > 1) return ''
  const [only, ...others] = portion?.viewablePrices ?? []
  // One viewable price goes before the portion's own; none or several leave the portion's.
  const price = only && others.length === 0 ? only.value : portion?.price
  // A price of 0 is passed on as undefined, so it counts as unknown.
  return getPrice(price || undefined, languageCode, currency)
}
