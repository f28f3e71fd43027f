import { useSelector } from 'react-redux'
import type { RootState } from '@/helpers/store/types'
import { FacilitiesList } from '../components/FacilitiesList/FacilitiesList'
import { useFacilities } from './useFacilities'

export const FacilitiesListContainer = () => (
  <FacilitiesList
    facilities={useFacilities()}
    services={useSelector(({ Core }: RootState) => Core.services.list)}
  />
)
