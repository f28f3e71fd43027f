import { Redirect, Route } from 'wouter'
import { useListSettings } from '@/components/templates/ListPage/useListSettings'
import { decodePart } from '@/helpers/navigation/decodePart'
import { fillPath } from '@/helpers/navigation/fillPath'
import { ModuleRoutes } from '@/helpers/navigation/ModuleRoutes'
import { withReducer } from '@/helpers/persistence/withReducer'
import { modulePath, pagePaths, sharedPath } from '../config'
import { eventsReducer } from '../reducers/eventsReducer'
import { keptFields } from '../types/keptFields'
import { EventDetailsContainer } from './EventDetailsContainer'
import { EventsListContainer } from './EventsListContainer'

const EventsRouter = () => {
  const listSettings = useListSettings()
  return (
    <ModuleRoutes modulePath={modulePath}>
      <Route path={sharedPath}>
        {({ id }) => (
          <Redirect to={fillPath(pagePaths.EventDetails, { id: decodePart(id) })} replace />
        )}
      </Route>
      <Route path={pagePaths.EventDetails} component={EventDetailsContainer} />
      <Route path={pagePaths.Module}>
        <EventsListContainer {...listSettings} />
      </Route>
    </ModuleRoutes>
  )
}

export default withReducer('Events', eventsReducer, keptFields)(EventsRouter)
