import type { Fetched } from '@/components/templates/Loadable/Loadable'
import { useSiteId } from '@/helpers/core/useSiteId'
import { useFetch } from '@/helpers/fetch/useFetch'
import { searchLocations } from '../actions/searchLocations'
import type { RequestLocation } from '../types/RequestLocation'

const none: RequestLocation[] = []

/** The places to choose from. Where a site has too many of them, only the back end knows them all. */
export const useFoundLocations = (
  known: Fetched<RequestLocation[]>,
  searchText: string,
  isSearchedOnly: boolean,
) => {
  const siteId = useSiteId()
  const locationtext = searchText.trim()
  const isWanted = isSearchedOnly && locationtext.length > 1
  const { isAnswered, ...found } = useFetch(searchLocations, { siteId, locationtext }, isWanted)
  if (!isSearchedOnly) return known
  if (!isWanted) return { ...known, data: none }
  return { ...found, data: isAnswered ? known.data : undefined }
}
