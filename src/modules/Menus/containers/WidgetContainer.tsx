/*
 * Hands the food facilities, and whether fetching them failed, to the widget.
 */
import { Widget } from '../components/Widget/Widget'
import { useFoodFacilities } from './useFoodFacilities'

export const WidgetContainer = () => {
  const { data, hasFailed } = useFoodFacilities()
  return <Widget facilities={data} hasFailed={hasFailed} />
}
