/*
 * Connects the home page carousels to the site's contents and attaches the reducer that holds
 * them.
 */
import { withReducer } from '@/helpers/persistence/withReducer'
import { useContents } from '../../containers/useContents'
import { contentReducer, keptFields } from '../../slice'
import { Widget } from './Widget'

const WidgetContainer = () => {
  const { data, hasFailed } = useContents()
  return <Widget contents={data} hasFailed={hasFailed} />
}

export default withReducer('Content', contentReducer, keptFields)(WidgetContainer)
