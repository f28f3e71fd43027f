import { withReducer } from '@/helpers/persistence/withReducer'
import { WidgetContainer } from '../../containers/WidgetContainer'
import { contentReducer, keptFields } from '../../slice'

export default withReducer('Content', contentReducer, keptFields)(WidgetContainer)
