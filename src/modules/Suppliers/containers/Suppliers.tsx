import { Route } from 'wouter'
import { ModuleRoutes } from '@/helpers/navigation/ModuleRoutes'
import { withReducer } from '@/helpers/persistence/withReducer'
import { modulePath, pagePaths } from '../config'
import { suppliersReducer } from '../reducers/suppliersReducer'
import { keptFields } from '../types/keptFields'
import { SupplierDetailsContainer } from './SupplierDetailsContainer'
import { SuppliersListContainer } from './SuppliersListContainer'

const SuppliersRouter = () => (
  <ModuleRoutes modulePath={modulePath}>
    <Route path={pagePaths.Module} component={SuppliersListContainer} />
    <Route path={pagePaths.SupplierDetails} component={SupplierDetailsContainer} />
  </ModuleRoutes>
)

export default withReducer('Suppliers', suppliersReducer, keptFields)(SuppliersRouter)
