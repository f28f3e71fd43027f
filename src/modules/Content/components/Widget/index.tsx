import { withReducer } from '@/helpers/persistence/withReducer'
import { WidgetContainer } from '../../containers/WidgetContainer'
import { contentReducer } from '../../reducers/contentReducer'
import { keptFields } from '../../types/keptFields'

export default withReducer('Content', contentReducer, keptFields)(WidgetContainer)
