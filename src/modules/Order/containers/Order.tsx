import type { ComponentType } from 'react'
import { Route } from 'wouter'
import { SERVICE } from '@/helpers/modules/service'
import { withModuleContext } from '@/helpers/modules/withModuleContext'
import { ModuleRoutes } from '@/helpers/navigation/ModuleRoutes'
import { withOwnState } from '@/helpers/persistence/withOwnState'
import { withReducer } from '@/helpers/persistence/withReducer'
import { menuModulePath, modulePath, pagePaths } from '../config'
import { orderReducer } from '../reducers/orderReducer'
import { keptFields } from '../types/keptFields'
import { ModuleContext } from '../types/ModuleContext'
import { CartContainer } from './cart/CartContainer'
import { FailOrderContainer } from './cart/FailOrderContainer'
import { SuccessOrderContainer } from './cart/SuccessOrderContainer'
import { usePastCart } from './cart/usePastCart'
import type { FacilitiesProps } from './FacilitiesProps'
import { OrderHistoryContainer } from './history/OrderHistoryContainer'
import { OrderHistoryDetailsContainer } from './history/OrderHistoryDetailsContainer'
import { MenuSelectorContainer } from './MenuSelectorContainer'
import { ProductDetailsContainer } from './ProductDetailsContainer'
import { ProductsListContainer } from './ProductsListContainer'
import { TableCheckInContainer } from './table/TableCheckInContainer'
import { useTableNumberExpiry } from './table/useTableNumberExpiry'
import { useBackNavigation } from './useBackNavigation'
import { useModuleContext } from './useModuleContext'
import { withCurrentDay } from './withCurrentDay'

type Page = ComponentType<FacilitiesProps>

const Products = withCurrentDay(ProductsListContainer)
const Product = withCurrentDay(ProductDetailsContainer)

const withCart = withOwnState('Order')
const Cart = withCart(CartContainer)
const Success = withCart(SuccessOrderContainer)

/** In this order: the first one that matches counts. */
const pages: [path: string, Page: Page][] = [
  [pagePaths.Module, MenuSelectorContainer],
  [pagePaths.MenuModule, MenuSelectorContainer],
  [`${pagePaths.MenuListWithLocation}/*?`, MenuSelectorContainer],
  [`${pagePaths.MenuListWithOutlet}/*?`, MenuSelectorContainer],
  [`${pagePaths.MenuListWithOutletAndLocation}/*?`, MenuSelectorContainer],
  [`${pagePaths.MenuWithBarcode}/*?`, MenuSelectorContainer],
  [pagePaths.TableCheckInOutlet, TableCheckInContainer],
  [`${pagePaths.MenuProductsList}/*?`, Products],
  // One page: it stays as it is while the code of an article leaves its address.
  [`${pagePaths.ProductsListWithBarcode.replace(':barcode', ':barcode?')}/*?`, Products],
  [`${pagePaths.ProductDetails}/*?`, Product],
  [`${pagePaths.MenuProductDetails}/*?`, Product],
  [`${pagePaths.Cart}/*?`, Cart],
  [pagePaths.OrderHistory, OrderHistoryContainer],
  [pagePaths.OrderHistoryDetails, OrderHistoryDetailsContainer],
  [`${pagePaths.OrderSuccess}/*?`, Success],
  [`${pagePaths.OrderFail}/*?`, FailOrderContainer],
]

const Router = ({ facilities = [] }: Partial<FacilitiesProps>) => {
  const isMenu = useModuleContext() === ModuleContext.MENU
  useBackNavigation()
  usePastCart()
  useTableNumberExpiry()
  return (
    <ModuleRoutes modulePath={isMenu ? menuModulePath : modulePath}>
      {pages.map(([path, Page]) => (
        <Route key={path} path={path}>
          <Page facilities={facilities} />
        </Route>
      ))}
    </ModuleRoutes>
  )
}

export default withReducer(
  'Order',
  orderReducer,
  keptFields,
)(withModuleContext(SERVICE.FACILITY, 'withFacilities', true)(Router))
