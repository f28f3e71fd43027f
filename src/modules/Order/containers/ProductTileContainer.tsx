import { useSelector } from 'react-redux'
import { useCurrency } from '@/helpers/core/useCurrency'
import type { RootState } from '@/helpers/store/types'
import { ProductTile } from '../components/ProductTile/ProductTile'
import { getPromotionalPrice } from '../helpers/getPromotionalPrice'
import type { OrderMenu } from '../types/OrderMenu'
import type { ProductListItem } from '../types/ProductListItem'

interface ProductTileContainerProps {
  menu: OrderMenu
  linkPath: string
  product: ProductListItem
  openScanner?: () => void
}

export const ProductTileContainer = ({
  menu,
  linkPath,
  product,
  openScanner,
}: ProductTileContainerProps) => {
  const currency = useCurrency()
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
