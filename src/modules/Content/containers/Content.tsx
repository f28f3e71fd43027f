import { Route } from 'wouter'
import { useListSettings } from '@/components/templates/ListPage/useListSettings'
import { ModuleRoutes } from '@/helpers/navigation/ModuleRoutes'
import { withReducer } from '@/helpers/persistence/withReducer'
import { modulePath, pagePaths } from '../config'
import { contentReducer } from '../reducers/contentReducer'
import { keptFields } from '../types/keptFields'
import { ContentDetailsContainer } from './ContentDetailsContainer'
import { ContentListContainer } from './ContentListContainer'

const ContentRouter = () => {
  const listSettings = useListSettings()
  return (
    <ModuleRoutes modulePath={modulePath}>
      <Route path={pagePaths.Module}>
        <ContentListContainer {...listSettings} />
      </Route>
      <Route path={pagePaths.ContentDetails} component={ContentDetailsContainer} />
    </ModuleRoutes>
  )
}

export default withReducer('Content', contentReducer, keptFields)(ContentRouter)
