import { withReducer } from '@/helpers/persistence/withReducer'
import { WidgetContainer } from '../../containers/WidgetContainer'
import { menusReducer } from '../../reducers/menusReducer'

export default withReducer('Menus', menusReducer)(WidgetContainer)
