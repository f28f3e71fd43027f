import { withReducer } from '@/helpers/persistence/withReducer'
import { WidgetContainer } from '../../containers/WidgetContainer'
import { eventsReducer, keptFields } from '../../slice'

export default withReducer('Events', eventsReducer, keptFields)(WidgetContainer)
