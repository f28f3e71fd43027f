/*
 * Reads the cart of the current site and returns it with a function that adds the site's id to a
 * change before dispatching it, so callers need not know the site.
 */
import { useCallback } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { useSiteId } from '@/helpers/core/useSiteId'
import { getOwn } from '@/helpers/records/getOwn'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { noCart } from '../helpers/noCart'
import type { CartChange } from '../types/ShopAction'

/** The cart of the user's site. */
export const useCart = () => {
  const dispatch = useDispatch<AppDispatch>()
  const siteId = useSiteId()
  const cart = useSelector(({ Shop }: RootState) => getOwn(Shop?.cart ?? {}, siteId)) ?? noCart
  // Keeps its identity until the site changes.
  const change = useCallback(
    (action: CartChange) => dispatch({ ...action, siteId }),
    [dispatch, siteId],
  )
  return { cart, change }
}
