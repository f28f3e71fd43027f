import { useSelector } from 'react-redux'
import { useFetch } from '@/helpers/fetch/useFetch'
import type { RootState } from '@/helpers/store/types'
import { getSites } from '../actions/getSites'

/** The sites that the user may choose, fetched where there are none, or in any case. */
export const useSites = ({ isFetchedAnew = false } = {}) => {
  const list = useSelector(({ Sites }: RootState) => Sites?.list)
  const { isAnswered, ...fetching } = useFetch(getSites, {}, isFetchedAnew || !list?.length)
  // That there are none, only the answer can say.
  return { data: list?.length || isAnswered ? list : undefined, ...fetching }
}
