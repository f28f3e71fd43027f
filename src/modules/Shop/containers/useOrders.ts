import { useSelector } from 'react-redux'
import { useFetch } from '@/helpers/fetch/useFetch'
import { getOwn } from '@/helpers/records/getOwn'
import type { RootState } from '@/helpers/store/types'
import { getOrders } from '../actions/getOrders'

/** What the user has ordered at the site. */
export const useOrders = () => {
  const siteId = useSelector(({ Core }: RootState) => Core.context.site?.id ?? '')
  const data = useSelector(({ Shop }: RootState) => getOwn(Shop?.orders ?? {}, siteId))
  return { data, ...useFetch(getOrders, { siteId }, siteId !== '') }
}
