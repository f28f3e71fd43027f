/*
 * Joins the ids of the user's site with the items known by id, beside the state of the fetch.
 */
import { useMemo } from 'react'
import type { ApiResult } from '@/helpers/fetch/types'
import { getOwn } from '@/helpers/records/getOwn'
import type { AsyncAction } from '@/helpers/store/types'
import type { SiteItems } from './SiteItems'
import { useKnownOfSite } from './useKnownOfSite'

/** `useKnownOfSite` for things of which one is also read alone, with more details. */
export const useSiteItems = <Item, Data>(
  fetchItems: (args: { siteId: string }) => AsyncAction<ApiResult<Data>>,
  known?: SiteItems<Item>,
) => {
  const { data: ids, ...fetching } = useKnownOfSite(fetchItems, known?.list)
  const items = known?.data
  // Undefined until both are known. An id without an item drops out: a and b with only a known
  // give [a].
  const data = useMemo(() => items && ids?.flatMap(id => getOwn(items, id) ?? []), [items, ids])
  return { data, ...fetching }
}
