import { Route } from 'wouter'
import { ModuleRoutes } from '@/helpers/navigation/ModuleRoutes'
import { withReducer } from '@/helpers/persistence/withReducer'
import { modulePath, pagePaths } from '../config'
import { sitesReducer } from '../reducers/sitesReducer'
import { keptFields } from '../types/keptFields'
import { SiteDetailsContainer } from './SiteDetailsContainer'
import { SitesListContainer } from './SitesListContainer'

const SitesRouter = () => (
  <ModuleRoutes modulePath={modulePath}>
    <Route path={pagePaths.Module} component={SitesListContainer} />
    <Route path={pagePaths.SiteDetails} component={SiteDetailsContainer} />
  </ModuleRoutes>
)

export default withReducer('Sites', sitesReducer, keptFields)(SitesRouter)
