import { useMemo } from 'react'
import { useSearch } from 'wouter/use-browser-location'
import { parseQueryString } from './parseQueryString'

/** The parameters of the page's address; the same record as long as they stay the same. */
export const useQueryParams = () => {
  const search = useSearch()
  return useMemo(() => parseQueryString(search), [search])
}
