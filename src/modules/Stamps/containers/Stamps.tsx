import { Route } from 'wouter'
import { ModuleRoutes } from '@/helpers/navigation/ModuleRoutes'
import { withReducer } from '@/helpers/persistence/withReducer'
import { modulePath, pagePaths } from '../config'
import { keptFields, stampsReducer } from '../slice'

import { StampCounterContainer } from './StampCounterContainer'

const StampsRouter = () => (
  <ModuleRoutes modulePath={modulePath}>
    <Route path={pagePaths.Module} component={StampCounterContainer} />
  </ModuleRoutes>
)

export default withReducer('Stamps', stampsReducer, keptFields)(StampsRouter)
