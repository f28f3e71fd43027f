/*
 * Hands the widget the news and whether fetching them has failed.
 */
import { Widget } from '../components/Widget/Widget'
import { useContents } from './useContents'

export const WidgetContainer = () => {
  const { data, hasFailed } = useContents()
  return <Widget contents={data} hasFailed={hasFailed} />
}
