import { useSelector } from 'react-redux'
import { useFetch } from '@/helpers/fetch/useFetch'
import { getOwn } from '@/helpers/records/getOwn'
import type { RootState } from '@/helpers/store/types'
import { getOccupancyUrl } from '../actions/getOccupancyUrl'
import { OccupancyPreview } from '../components/OccupancyPreview/OccupancyPreview'

export const OccupancyPreviewContainer = () => {
  const siteId = useSelector(({ Core }: RootState) => Core.context.site?.id ?? '')
  const url = useSelector(({ Occupancy }: RootState) => getOwn(Occupancy?.urls ?? {}, siteId))
  const { isAnswered, ...fetching } = useFetch(getOccupancyUrl, { siteId }, siteId !== '')
  // That there is none may have changed: only the answer can say so.
  return <OccupancyPreview report={{ data: url || isAnswered ? url : undefined, ...fetching }} />
}
