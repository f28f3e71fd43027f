import { Route } from 'wouter'
import { ModuleRoutes } from '@/helpers/navigation/ModuleRoutes'
import { withReducer } from '@/helpers/persistence/withReducer'
import { modulePath, pagePaths } from '../config'
import { stampsReducer } from '../reducers/stampsReducer'
import { keptFields } from '../types/keptFields'
import { StampCounterContainer } from './StampCounterContainer'

const StampsRouter = () => (
  <ModuleRoutes modulePath={modulePath}>
    <Route path={pagePaths.Module} component={StampCounterContainer} />
  </ModuleRoutes>
)

export default withReducer('Stamps', stampsReducer, keptFields)(StampsRouter)
