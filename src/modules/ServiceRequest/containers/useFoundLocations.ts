import { useSelector } from 'react-redux'
import type { Fetched } from '@/components/templates/Loadable/Loadable'
import { useFetch } from '@/helpers/fetch/useFetch'
import type { RootState } from '@/helpers/store/types'
import { searchLocations } from '../actions/searchLocations'
import type { RequestLocation } from '../types/RequestLocation'

const none: RequestLocation[] = []

/** The places to choose from. Where a site has too many of them, only the back end knows them all. */
export const useFoundLocations = (
  known: Fetched<RequestLocation[]>,
  searchText: string,
  isSearchedOnly: boolean,
) => {
  const siteId = useSelector(({ Core }: RootState) => Core.context.site?.id ?? '')
  const locationtext = searchText.trim()
  const isWanted = isSearchedOnly && locationtext.length > 1
  const { isAnswered, ...found } = useFetch(searchLocations, { siteId, locationtext }, isWanted)
  if (!isSearchedOnly) return known
  if (!isWanted) return { ...known, data: none }
  return { ...found, data: isAnswered ? known.data : undefined }
}
