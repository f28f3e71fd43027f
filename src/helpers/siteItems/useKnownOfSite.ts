import { useSelector } from 'react-redux'
import type { ApiResult } from '@/helpers/fetch/types'
import { isNothing, useKnown } from '@/helpers/fetch/useKnown'
import { getOwn } from '@/helpers/records/getOwn'
import type { AsyncAction, RootState } from '@/helpers/store/types'

interface Options {
  /** False asks only for what is missing. */
  isFetchedAnew?: boolean
}

/** What the user's site has, of all that a slice keeps by the ids of the sites. */
export const useKnownOfSite = <Known, Data>(
  fetchIt: (args: { siteId: string }) => AsyncAction<ApiResult<Data>>,
  known: Record<string, Known> = {},
  { isFetchedAnew = true }: Options = {},
) => {
  const siteId = useSelector(({ Core }: RootState) => Core.context.site?.id ?? '')
  const here = getOwn(known, siteId)
  const isWanted = siteId !== '' && (isFetchedAnew || isNothing(here))
  return useKnown(fetchIt, { siteId }, here, isWanted)
}
