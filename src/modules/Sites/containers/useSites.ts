import { useSelector } from 'react-redux'
import { useKnown } from '@/helpers/fetch/useKnown'
import type { RootState } from '@/helpers/store/types'
import { getSites } from '../slice'

/** The sites that the user may choose, fetched where there are none, or in any case. */
export const useSites = ({ isFetchedAnew = false } = {}) => {
  const list = useSelector(({ Sites }: RootState) => Sites?.list)
  return useKnown(getSites, {}, list, isFetchedAnew || !list?.length)
}
