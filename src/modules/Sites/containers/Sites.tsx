import { Route } from 'wouter'
import { useListSettings } from '@/components/templates/ListPage/useListSettings'
import { ModuleRoutes } from '@/helpers/navigation/ModuleRoutes'
import { withReducer } from '@/helpers/persistence/withReducer'
import { modulePath, pagePaths } from '../config'
import { sitesReducer } from '../reducers/sitesReducer'
import { keptFields } from '../types/keptFields'
import { SiteDetailsContainer } from './SiteDetailsContainer'
import { SitesListContainer } from './SitesListContainer'

const SitesRouter = () => {
  const listSettings = useListSettings()
  return (
    <ModuleRoutes modulePath={modulePath}>
      <Route path={pagePaths.Module}>
        <SitesListContainer {...listSettings} />
      </Route>
      <Route path={pagePaths.SiteDetails} component={SiteDetailsContainer} />
    </ModuleRoutes>
  )
}

export default withReducer('Sites', sitesReducer, keptFields)(SitesRouter)
