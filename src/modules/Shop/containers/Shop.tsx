import { Redirect, Route } from 'wouter'
import { useListSettings } from '@/components/templates/ListPage/useListSettings'
import { SERVICE } from '@/helpers/modules/service'
import { withModuleContext } from '@/helpers/modules/withModuleContext'
import { ModuleRoutes } from '@/helpers/navigation/ModuleRoutes'
import { withOwnState } from '@/helpers/persistence/withOwnState'
import { withReducer } from '@/helpers/persistence/withReducer'
import { modulePath, pagePaths } from '../config'
import { shopReducer } from '../reducers/shopReducer'
import { keptFields } from '../types/keptFields'
import type { FacilitiesProps } from './FacilitiesProps'
import { ShopCartPageContainer } from './ShopCartPageContainer'
import { ShopFailedPageContainer } from './ShopFailedPageContainer'
import { ShopOrderDetailsContainer } from './ShopOrderDetailsContainer'
import { ShopOrdersListContainer } from './ShopOrdersListContainer'
import { ShopProductDetailsContainer } from './ShopProductDetailsContainer'
import { ShopProductsListContainer } from './ShopProductsListContainer'
import { ShopSuccessPageContainer } from './ShopSuccessPageContainer'
import { useFavourites } from './useFavourites'

const withCart = withOwnState('Shop')
const Cart = withCart(ShopCartPageContainer)

const ShopRouter = ({ facilities = [] }: Partial<FacilitiesProps>) => {
  const listSettings = useListSettings()
  const sorted = useFavourites(facilities)
  return (
    <ModuleRoutes modulePath={modulePath}>
      <Route path={pagePaths.Module}>
        <Redirect to={pagePaths.ProductsList} replace />
      </Route>
      <Route path={pagePaths.ProductsList}>
        <ShopProductsListContainer facilities={sorted} {...listSettings} />
      </Route>
      <Route path={pagePaths.Cart}>
        <Cart facilities={sorted} />
      </Route>
      <Route path={pagePaths.OrderSuccess} component={ShopSuccessPageContainer} />
      <Route path={pagePaths.OrderFailed} component={ShopFailedPageContainer} />
      <Route path={pagePaths.OrdersList} component={ShopOrdersListContainer} />
      <Route path={pagePaths.OrderDetails} component={ShopOrderDetailsContainer} />
      <Route path={pagePaths.ProductDetails}>
        <ShopProductDetailsContainer facilities={sorted} />
      </Route>
    </ModuleRoutes>
  )
}

export default withReducer(
  'Shop',
  shopReducer,
  keptFields,
)(withModuleContext(SERVICE.FACILITY, 'withFacilities', true)(ShopRouter))
