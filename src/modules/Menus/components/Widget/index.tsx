/*
 * Feeds the widget with the facilities from the hook. The default export is the wrapped one, which
 * brings the reducer and its kept fields along.
 */
import { withReducer } from '@/helpers/persistence/withReducer'
import { useFoodFacilities } from '../../containers/useFoodFacilities'
import { keptFields, menusReducer } from '../../slice'
import { Widget } from './Widget'

const WidgetContainer = () => {
  const { data, hasFailed } = useFoodFacilities()
  return <Widget facilities={data} hasFailed={hasFailed} />
}

export default withReducer('Menus', menusReducer, keptFields)(WidgetContainer)
