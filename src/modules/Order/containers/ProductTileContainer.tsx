/*
 * Joins a product in the list with the currency and, if there is one, the reduced price that the
 * order draft gives for it.
 */
import { useSelector } from 'react-redux'
import { useCurrency } from '@/helpers/core/useCurrency'
import type { RootState } from '@/helpers/store/types'
import { ProductTile } from '../components/ProductTile/ProductTile'
import type { OrderMenu } from '../types/OrderMenu'
import type { OrderState } from '../types/OrderState'
import type { ProductListItem } from '../types/ProductListItem'

interface ProductTileContainerProps {
  menu: OrderMenu
  linkPath: string
  product: ProductListItem
  openScanner?: () => void
}

/** A dish costs less once it is in the cart and the draft of the order says so. */
const getPromotionalPrice = (
  menuItemId: number,
  { cart, draft }: Pick<OrderState, 'cart' | 'draft'> = {},
) => {
  // The draft lists its discounts by foodItemId, while the tile knows only the menuItemId, so the
  // cart line links the two. Without a line, a draft or a matching discount the result is
  // undefined.
  const line = cart?.menuPortionItems.find(item => item.menuItemId === menuItemId)
  const discounts = draft?.promotionalDiscountForItems
  return line && discounts?.find(({ foodItemId }) => foodItemId === line.foodItemId)?.price
}

export const ProductTileContainer = ({
  menu,
  linkPath,
  product,
  openScanner,
}: ProductTileContainerProps) => {
  const currency = useCurrency()
  // The selector yields just the price, so other changes to the cart do not render the tile again.
  const promotionalPrice = useSelector(({ Order }: RootState) =>
    menu.isOrderable ? getPromotionalPrice(product.menuItemId, Order) : undefined,
  )
  return (
    <ProductTile
      menu={menu}
      linkPath={linkPath}
      product={product}
      currency={currency}
      promotionalPrice={promotionalPrice}
      openScanner={openScanner}
    />
  )
}
