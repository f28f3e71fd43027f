import { useSiteId } from '@/helpers/core/useSiteId'
import type { ApiResult } from '@/helpers/fetch/types'
import { useKnown } from '@/helpers/fetch/useKnown'
import { getOwn } from '@/helpers/records/getOwn'
import type { AsyncAction } from '@/helpers/store/types'

/** What the user's site has, of all that a slice keeps by the ids of the sites. */
export const useKnownOfSite = <Known, Data>(
  fetchIt: (args: { siteId: string }) => AsyncAction<ApiResult<Data>>,
  known: Record<string, Known> = {},
) => {
  const siteId = useSiteId()
  return useKnown(fetchIt, { siteId }, getOwn(known, siteId), siteId !== '')
}
