import { withReducer } from '@/helpers/persistence/withReducer'
import { WidgetContainer } from '../../containers/WidgetContainer'
import { serviceRequestReducer } from '../../reducers/serviceRequestReducer'

export default withReducer('ServiceRequest', serviceRequestReducer)(WidgetContainer)
