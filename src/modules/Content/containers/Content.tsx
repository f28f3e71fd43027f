import { Route } from 'wouter'
import {
  type ListSettingsProps,
  useListSettings,
} from '@/components/templates/ListPage/useListSettings'
import { ModuleRoutes } from '@/helpers/navigation/ModuleRoutes'
import { withReducer } from '@/helpers/persistence/withReducer'
import { ContentList } from '../components/ContentList/ContentList'
import { modulePath, pagePaths } from '../config'
import { contentReducer, keptFields } from '../slice'
import { ContentDetailsContainer } from './ContentDetailsContainer'
import { useContents } from './useContents'

const ContentListContainer = (props: ListSettingsProps) => (
  <ContentList {...props} contents={useContents()} />
)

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
