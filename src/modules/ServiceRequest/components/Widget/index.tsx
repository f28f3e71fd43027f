/*
 * Connects the widget's container with the module's reducer and the list of state fields to keep,
 * and exports the result as the module's entry.
 */
import { withReducer } from '@/helpers/persistence/withReducer'
import { WidgetContainer } from '../../containers/WidgetContainer'
import { serviceRequestReducer } from '../../reducers/serviceRequestReducer'
import { keptFields } from '../../types/keptFields'

export default withReducer('ServiceRequest', serviceRequestReducer, keptFields)(WidgetContainer)
