import { withReducer } from '@/helpers/persistence/withReducer'
import { WidgetContainer } from '../../containers/WidgetContainer'
import { menusReducer } from '../../reducers/menusReducer'
import { keptFields } from '../../types/keptFields'

export default withReducer('Menus', menusReducer, keptFields)(WidgetContainer)
