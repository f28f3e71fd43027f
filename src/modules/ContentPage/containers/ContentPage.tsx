import { Redirect, Route } from 'wouter'
import { ModuleRoutes } from '@/helpers/navigation/ModuleRoutes'
import { withReducer } from '@/helpers/persistence/withReducer'
import { modulePath, pagePaths } from '../config'
import { contentPageReducer } from '../reducers/contentPageReducer'
import { keptFields } from '../types/keptFields'
import { DetailsContainer } from './DetailsContainer'

const ContentPageRouter = () => (
  <ModuleRoutes modulePath={modulePath}>
    <Route path={pagePaths.Details} component={DetailsContainer} />
    {/* No page is the first one, and outside pages have their own addresses. */}
    <Route>
      <Redirect to="/" replace />
    </Route>
  </ModuleRoutes>
)

export default withReducer('ContentPage', contentPageReducer, keptFields)(ContentPageRouter)
