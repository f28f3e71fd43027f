import { useSelector } from 'react-redux'
import type { Fetched } from '@/components/templates/Loadable/Loadable'
import { useSiteId } from '@/helpers/core/useSiteId'
import { useFetch } from '@/helpers/fetch/useFetch'
import { readSetupOption } from '@/helpers/modules/readSetupOption'
import type { SetupOptions } from '@/helpers/modules/withSetupOptions'
import { getAllLocations } from '../actions/getAllLocations'
import { selectLocations } from '../helpers/selectLocations'
import type { RequestLocation } from '../types/RequestLocation'

/** Has all places of the site there before somebody looks for one: once a visit. */
export const useSiteLocations = (setupOptions: SetupOptions): Fetched<RequestLocation[]> => {
  const siteId = useSiteId()
  const locations = useSelector(selectLocations)
  const isSearchedOnly = readSetupOption('disableLocationsTree', setupOptions).isActive
  const isMissing = siteId !== '' && !isSearchedOnly && locations.length === 0
  const { isAnswered, ...fetched } = useFetch(getAllLocations, { siteId }, isMissing)
  return { ...fetched, data: isMissing && !isAnswered ? undefined : locations }
}
