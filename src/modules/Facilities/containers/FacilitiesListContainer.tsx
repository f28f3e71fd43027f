/*
 * Joins the route's list settings with the site's facilities and the services from the store, and
 * hands all of it to `FacilitiesList`.
 */
import { useSelector } from 'react-redux'
import type { ListSettingsProps } from '@/components/templates/ListPage/useListSettings'
import type { RootState } from '@/helpers/store/types'
import { FacilitiesList } from '../components/FacilitiesList/FacilitiesList'
import { useFacilities } from './useFacilities'

/**
 * Both hooks run on every render, and their values win over props of the same name.
 */
export const FacilitiesListContainer = (props: ListSettingsProps) => (
  <FacilitiesList
    {...props}
    facilities={useFacilities()}
    services={useSelector(({ Core }: RootState) => Core.services.list)}
  />
)
