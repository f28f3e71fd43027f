/*
 * Connects the widget to useEvents, and wraps it with the reducer and the kept fields of the
 * Events state.
 */
import { withReducer } from '@/helpers/persistence/withReducer'
import { useEvents } from '../../containers/useEvents'
import { eventsReducer, keptFields } from '../../slice'
import { Widget } from './Widget'

const WidgetContainer = () => {
  const { data, hasFailed } = useEvents()
  return <Widget events={data} hasFailed={hasFailed} />
}

export default withReducer('Events', eventsReducer, keptFields)(WidgetContainer)
