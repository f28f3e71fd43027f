/*
 * Passes the report of the site to the preview, from the addresses in the store or by way of the
 * request getOccupancyUrl.
 */
import { useSelector } from 'react-redux'
import { useKnownOfSite } from '@/helpers/siteItems/useKnownOfSite'
import type { RootState } from '@/helpers/store/types'
import { getOccupancyUrl } from '../actions/getOccupancyUrl'
import { OccupancyPreview } from '../components/OccupancyPreview/OccupancyPreview'

export const OccupancyPreviewContainer = () => {
  const urls = useSelector(({ Occupancy }: RootState) => Occupancy?.urls)
  return <OccupancyPreview report={useKnownOfSite(getOccupancyUrl, urls)} />
}
