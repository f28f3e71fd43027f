import { Route } from 'wouter'
import { ModuleRoutes } from '@/helpers/navigation/ModuleRoutes'
import { withReducer } from '@/helpers/persistence/withReducer'
import { modulePath, pagePaths } from '../config'
import { menusReducer } from '../reducers/menusReducer'
import { keptFields } from '../types/keptFields'
import { FoodFacilitiesListContainer } from './FoodFacilitiesListContainer'
import { MenusProductDetailsContainer } from './MenusProductDetailsContainer'
import { MenusProductsListContainer } from './MenusProductsListContainer'

const MenusRouter = () => (
  <ModuleRoutes modulePath={modulePath}>
    <Route path={pagePaths.Module} component={FoodFacilitiesListContainer} />
    <Route path={pagePaths.ProductsList} component={MenusProductsListContainer} />
    <Route path={pagePaths.ProductDetails} component={MenusProductDetailsContainer} />
  </ModuleRoutes>
)

export default withReducer('Menus', menusReducer, keptFields)(MenusRouter)
