/*
 * Hands the widget the events and the failure flag of useEvents.
 */
import { Widget } from '../components/Widget/Widget'
import { useEvents } from './useEvents'

export const WidgetContainer = () => {
  const { data, hasFailed } = useEvents()
  return <Widget events={data} hasFailed={hasFailed} />
}
