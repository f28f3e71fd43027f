import { useSelector } from 'react-redux'
import { useKnownOfSite } from '@/helpers/siteItems/useKnownOfSite'
import type { RootState } from '@/helpers/store/types'
import { getOrders } from '../actions/getOrders'

/** What the user has ordered at the site. */
export const useOrders = () =>
  useKnownOfSite(
    getOrders,
    useSelector(({ Shop }: RootState) => Shop?.orders),
  )
