import { Route } from 'wouter'
import { useListSettings } from '@/components/templates/ListPage/useListSettings'
import { ModuleRoutes } from '@/helpers/navigation/ModuleRoutes'
import { withReducer } from '@/helpers/persistence/withReducer'
import { modulePath, pagePaths } from '../config'
import { facilitiesReducer } from '../reducers/facilitiesReducer'
import { keptFields } from '../types/keptFields'
import { FacilitiesListContainer } from './FacilitiesListContainer'
import { FacilityDetailsContainer } from './FacilityDetailsContainer'

const FacilitiesRouter = () => {
  const listSettings = useListSettings()
  return (
    <ModuleRoutes modulePath={modulePath}>
      <Route path={pagePaths.Module}>
        <FacilitiesListContainer {...listSettings} />
      </Route>
      <Route path={pagePaths.FacilityDetails} component={FacilityDetailsContainer} />
    </ModuleRoutes>
  )
}

export default withReducer('Facilities', facilitiesReducer, keptFields)(FacilitiesRouter)
