import { fillPath } from '@/helpers/navigation/fillPath'
import { pagePaths } from '../config'
import { ModuleContext } from '../types/ModuleContext'
import type { OrderMenu } from '../types/OrderMenu'

/** The dishes of a menu, under the same service as the page that leads there. */
export const getProductsPath = (
  context: ModuleContext,
  { facilityId, id: menuId, date }: OrderMenu,
) =>
  fillPath(context === ModuleContext.MENU ? pagePaths.MenuProductsList : pagePaths.ProductsList, {
    facilityId,
    menuId,
    date,
  })
