import { withReducer } from '@/helpers/persistence/withReducer'
import { WidgetContainer } from '../../containers/WidgetContainer'
import { eventsReducer } from '../../reducers/eventsReducer'
import { keptFields } from '../../types/keptFields'

export default withReducer('Events', eventsReducer, keptFields)(WidgetContainer)
