import { Route } from 'wouter'
import { ModuleRoutes } from '@/helpers/navigation/ModuleRoutes'
import { withReducer } from '@/helpers/persistence/withReducer'
import { modulePath, pagePaths } from '../config'
import { fitbitReducer } from '../reducers/fitbitReducer'
import { keptFields } from '../types/keptFields'
import { FitbitConnectContainer } from './FitbitConnectContainer'

const FitbitRouter = () => (
  <ModuleRoutes modulePath={modulePath}>
    <Route path={pagePaths.Module} component={FitbitConnectContainer} />
  </ModuleRoutes>
)

export default withReducer('Fitbit', fitbitReducer, keptFields)(FitbitRouter)
