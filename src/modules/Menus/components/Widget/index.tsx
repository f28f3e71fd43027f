import { withReducer } from '@/helpers/persistence/withReducer'
import { WidgetContainer } from '../../containers/WidgetContainer'
import { keptFields, menusReducer } from '../../slice'

export default withReducer('Menus', menusReducer, keptFields)(WidgetContainer)
