import { Route } from 'wouter'
import { useListSettings } from '@/components/templates/ListPage/useListSettings'
import { ModuleRoutes } from '@/helpers/navigation/ModuleRoutes'
import { withReducer } from '@/helpers/persistence/withReducer'
import { modulePath, pagePaths } from '../config'
import { accomodationReducer } from '../reducers/accomodationReducer'
import { keptFields } from '../types/keptFields'
import { StayDetailsContainer } from './StayDetailsContainer'
import { StaysListContainer } from './StaysListContainer'

const AccomodationRouter = () => {
  const listSettings = useListSettings()
  return (
    <ModuleRoutes modulePath={modulePath}>
      <Route path={pagePaths.StayDetails} component={StayDetailsContainer} />
      <Route path={pagePaths.Module}>
        <StaysListContainer {...listSettings} />
      </Route>
    </ModuleRoutes>
  )
}

export default withReducer('Accomodation', accomodationReducer, keptFields)(AccomodationRouter)
