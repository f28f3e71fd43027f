import { Route } from 'wouter'
import { ModuleRoutes } from '@/helpers/navigation/ModuleRoutes'
import { withReducer } from '@/helpers/persistence/withReducer'
import { modulePath, pagePaths } from '../config'
import { occupancyReducer } from '../reducers/occupancyReducer'
import { keptFields } from '../types/keptFields'
import { OccupancyPreviewContainer } from './OccupancyPreviewContainer'

const OccupancyRouter = () => (
  <ModuleRoutes modulePath={modulePath}>
    <Route path={pagePaths.Module} component={OccupancyPreviewContainer} />
  </ModuleRoutes>
)

export default withReducer('Occupancy', occupancyReducer, keptFields)(OccupancyRouter)
