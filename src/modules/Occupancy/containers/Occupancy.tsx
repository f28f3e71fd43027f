/*
 * Serves the single page of the module and connects it to the store. The addresses known so far
 * and the request for a missing one go to useKnownOfSite, whose result is the report that the page
 * shows.
 */
import { useSelector } from 'react-redux'
import { Route } from 'wouter'
import { ModuleRoutes } from '@/helpers/navigation/ModuleRoutes'
import { withReducer } from '@/helpers/persistence/withReducer'
import { useKnownOfSite } from '@/helpers/siteItems/useKnownOfSite'
import type { RootState } from '@/helpers/store/types'
import { OccupancyPreview } from '../components/OccupancyPreview/OccupancyPreview'
import { modulePath, pagePaths } from '../config'
import { getOccupancyUrl, keptFields, occupancyReducer } from '../slice'

const OccupancyPreviewContainer = () => {
  // All sites' addresses, undefined while the store has no `Occupancy` state.
  const urls = useSelector(({ Occupancy }: RootState) => Occupancy?.urls)
  return <OccupancyPreview report={useKnownOfSite(getOccupancyUrl, urls)} />
}

const OccupancyRouter = () => (
  <ModuleRoutes modulePath={modulePath}>
    <Route path={pagePaths.Module} component={OccupancyPreviewContainer} />
  </ModuleRoutes>
)

/**
 * The name has to match the key under which the selector above reads the state.
 */
export default withReducer('Occupancy', occupancyReducer, keptFields)(OccupancyRouter)
