import { Route, Switch } from 'wouter'
import { withReducer } from '@/helpers/persistence/withReducer'
import { pagePaths } from '../config'
import { sitesReducer } from '../reducers/sitesReducer'
import { SiteDetailsContainer } from './SiteDetailsContainer'
import { SitesListContainer } from './SitesListContainer'

const SitesRouter = () => (
  <Switch>
    <Route path={pagePaths.Module} component={SitesListContainer} />
    <Route path={pagePaths.SiteDetails} component={SiteDetailsContainer} />
  </Switch>
)

export default withReducer('Sites', sitesReducer)(SitesRouter)
