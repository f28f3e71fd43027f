/*
 * Reads the orders already in the store for the current site and passes them to useKnown along
 * with the request for them; with an empty site id its last argument is false.
 */
import { useSelector } from 'react-redux'
import { useSiteId } from '@/helpers/core/useSiteId'
import { useKnown } from '@/helpers/fetch/useKnown'
import { getOwn } from '@/helpers/records/getOwn'
import type { RootState } from '@/helpers/store/types'
import { getOrders } from '../actions/getOrders'

/** What the user has ordered at the site. */
export const useOrders = () => {
  const siteId = useSiteId()
  // This goes into the request's arguments, so they differ as soon as another order has been
  // placed.
  const placedId = useSelector(({ Shop }: RootState) => Shop?.placed?.orderId)
  const known = useSelector(({ Shop }: RootState) => getOwn(Shop?.orders ?? {}, siteId))
  return useKnown(getOrders, { siteId, placedId }, known, siteId !== '')
}
