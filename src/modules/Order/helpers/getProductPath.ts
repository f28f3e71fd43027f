import { fillPath } from '@/helpers/navigation/fillPath'
import { noCartItem, pagePaths } from '../config'
import { ModuleContext } from '../types/ModuleContext'
import type { OrderMenu } from '../types/OrderMenu'

/** The page of a dish, under the same service as the list that leads there. */
export const getProductPath = (
  context: ModuleContext,
  { facilityId, id: menuId, date }: OrderMenu,
  id: number,
  /** That of the line that is to be changed. */
  cartItem: string = noCartItem,
) =>
  fillPath(
    context === ModuleContext.MENU ? pagePaths.MenuProductDetails : pagePaths.ProductDetails,
    { facilityId, menuId, date, id, cartItem },
  )
