/*
 * Connects the facility pages to the store and to their paths. The router picks the list or the
 * details by path; each container reads from the store, sees to the fetching and hands both to its
 * page. The reducer is attached around the router, so the containers allow for a slice that isn't
 * there.
 */
import { useSelector } from 'react-redux'
import { Route, useParams } from 'wouter'
import {
  type ListSettingsProps,
  useListSettings,
} from '@/components/templates/ListPage/useListSettings'
import { APP_ERRORS } from '@/helpers/errors/appErrors'
import { useFetch } from '@/helpers/fetch/useFetch'
import { decodePart } from '@/helpers/navigation/decodePart'
import { ModuleRoutes } from '@/helpers/navigation/ModuleRoutes'
import { withReducer } from '@/helpers/persistence/withReducer'
import { findById } from '@/helpers/records/findById'
import type { RootState } from '@/helpers/store/types'
import { GenericErrorPage } from '@/modules/Core/context/GenericErrorPage'
import { FacilitiesList } from '../components/FacilitiesList/FacilitiesList'
import { FacilityDetails } from '../components/FacilityDetails/FacilityDetails'
import { modulePath, pagePaths } from '../config'
import { facilitiesReducer, getOne, keptFields } from '../slice'
import { useFacilities } from './useFacilities'

const FacilitiesListContainer = (props: ListSettingsProps) => (
  <FacilitiesList
    {...props}
    facilities={useFacilities()}
    services={useSelector(({ Core }: RootState) => Core.services.list)}
  />
)

const FacilityDetailsContainer = () => {
  const id = decodePart(useParams().id ?? '')
  const services = useSelector(({ Core }: RootState) => Core.services.list)
  // Finds what the list has already brought, so the page can show it before the details arrive.
  const facility = useSelector(({ Facilities }: RootState) => findById(Facilities?.data ?? {}, id))
  const { isAbsent, ...fetching } = useFetch(getOne, { id })
  // This comes before the known data: a facility that the back end no longer has is not shown from
  // the store.
  if (isAbsent) return <GenericErrorPage errors={[APP_ERRORS.NOT_FOUND]} />
  return <FacilityDetails facility={{ data: facility, ...fetching }} services={services} />
}

const FacilitiesRouter = () => {
  // Held above the routes, so that the search outlives a visit to the details.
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
