import { useMemo } from 'react'
import { useSelector } from 'react-redux'
import type { ApiResult } from '@/helpers/fetch/types'
import { useFetch } from '@/helpers/fetch/useFetch'
import type { AsyncAction, RootState } from '@/helpers/store/types'
import { getSiteItems } from './getSiteItems'
import type { SiteItems } from './SiteItems'

/** What the user's site has of a kind: the known ones at once, and then those of today. */
export const useSiteItems = <Item, Data>(
  fetchItems: (args: { siteId: string }) => AsyncAction<ApiResult<Data>>,
  known?: SiteItems<Item>,
) => {
  const siteId = useSelector(({ Core }: RootState) => Core.context.site?.id ?? '')
  const fetching = useFetch(fetchItems, { siteId }, siteId !== '')
  const items = useMemo(() => known && getSiteItems(siteId, known), [known, siteId])
  // That there are none, only the answer can say.
  return { data: items?.length || fetching.isAnswered ? items : undefined, ...fetching }
}
