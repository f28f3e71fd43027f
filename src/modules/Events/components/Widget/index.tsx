import { withReducer } from '@/helpers/persistence/withReducer'
import { WidgetContainer } from '../../containers/WidgetContainer'
import { eventsReducer } from '../../reducers/eventsReducer'

export default withReducer('Events', eventsReducer)(WidgetContainer)
