import type { ComponentType } from 'react'
import { Route } from 'wouter'
import { APP_ERRORS } from '@/helpers/errors/appErrors'
import { SERVICE } from '@/helpers/modules/service'
import { withModuleContext } from '@/helpers/modules/withModuleContext'
import { ModuleRoutes } from '@/helpers/navigation/ModuleRoutes'
import { withReducer } from '@/helpers/persistence/withReducer'
import { GenericErrorPage } from '@/modules/Core/context/GenericErrorPage'
import { EmptyCart } from '../components/Cart/EmptyCart'
import { menuModulePath, modulePath, pagePaths } from '../config'
import { orderReducer } from '../reducers/orderReducer'
import { ModuleContext } from '../types/ModuleContext'
import type { FacilitiesProps } from './FacilitiesProps'
import { MenuSelectorContainer } from './MenuSelectorContainer'
import { ProductDetailsContainer } from './ProductDetailsContainer'
import { ProductsListContainer } from './ProductsListContainer'
import { useBackNavigation } from './useBackNavigation'
import { useModuleContext } from './useModuleContext'

type Page = ComponentType<FacilitiesProps>

const NotFound = () => <GenericErrorPage errors={[APP_ERRORS.NOT_FOUND]} />

/** In this order: the first one that matches counts. */
const pages: [path: string, Page: Page][] = [
  [pagePaths.Module, MenuSelectorContainer],
  [pagePaths.MenuModule, MenuSelectorContainer],
  [`${pagePaths.MenuListWithLocation}/*?`, MenuSelectorContainer],
  [`${pagePaths.MenuListWithOutlet}/*?`, MenuSelectorContainer],
  [`${pagePaths.MenuListWithOutletAndLocation}/*?`, MenuSelectorContainer],
  [`${pagePaths.MenuWithBarcode}/*?`, MenuSelectorContainer],
  [`${pagePaths.ProductsList}/*?`, ProductsListContainer],
  [`${pagePaths.MenuProductsList}/*?`, ProductsListContainer],
  [`${pagePaths.ProductsListWithBarcode}/*?`, ProductsListContainer],
  [`${pagePaths.ProductDetails}/*?`, ProductDetailsContainer],
  [`${pagePaths.MenuProductDetails}/*?`, ProductDetailsContainer],
  [`${pagePaths.Cart}/*?`, EmptyCart],
  [`${pagePaths.OrderHistory}/*?`, NotFound],
]

const Router = ({ facilities = [] }: Partial<FacilitiesProps>) => {
  const isMenu = useModuleContext() === ModuleContext.MENU
  useBackNavigation()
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
)(withModuleContext(SERVICE.FACILITY, 'withFacilities', true)(Router))
