import { withReducer } from '@/helpers/persistence/withReducer'
import { WidgetContainer } from '../../containers/WidgetContainer'
import { contentReducer } from '../../reducers/contentReducer'

export default withReducer('Content', contentReducer)(WidgetContainer)
