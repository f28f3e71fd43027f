/*
 * Puts the page that links the account on the module's one route, with its state around it.
 */
import { Route } from 'wouter'
import { ModuleRoutes } from '@/helpers/navigation/ModuleRoutes'
import { withOwnState } from '@/helpers/persistence/withOwnState'
import { withReducer } from '@/helpers/persistence/withReducer'
import { modulePath, pagePaths } from '../config'
import { fitbitReducer, keptFields } from '../slice'
import { FitbitConnectContainer } from './FitbitConnectContainer'

const Connect = withOwnState('Fitbit')(FitbitConnectContainer)

const FitbitRouter = () => (
  <ModuleRoutes modulePath={modulePath}>
    <Route path={pagePaths.Module} component={Connect} />
  </ModuleRoutes>
)

/**
 * The reducer and the kept fields come with the module, as they do in FitbitModalContainer.
 */
export default withReducer('Fitbit', fitbitReducer, keptFields)(FitbitRouter)
