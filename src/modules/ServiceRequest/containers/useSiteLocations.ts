import { useSelector } from 'react-redux'
import { useFetch } from '@/helpers/fetch/useFetch'
import { readSetupOption } from '@/helpers/modules/readSetupOption'
import type { SetupOptions } from '@/helpers/modules/withSetupOptions'
import type { RootState } from '@/helpers/store/types'
import { searchLocations } from '../actions/searchLocations'

/** Has all places of the site there before somebody looks for one. */
export const useSiteLocations = (setupOptions: SetupOptions) => {
  const siteId = useSelector(({ Core }: RootState) => Core.context.site?.id ?? '')
  const isSearchedOnly = readSetupOption('disableLocationsTree', setupOptions).isActive
  useFetch(
    searchLocations,
    { siteId, locationtext: '   ', isUserSearch: false },
    siteId !== '' && !isSearchedOnly,
  )
}
