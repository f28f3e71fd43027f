import { useCallback } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { useSiteId } from '@/helpers/core/useSiteId'
import { getOwn } from '@/helpers/records/getOwn'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { isCartLocked } from '../helpers/isCartLocked'
import { noCart } from '../helpers/noCart'
import type { CartChange } from '../types/ShopAction'

/** The cart of the user's site. */
export const useCart = () => {
  const dispatch = useDispatch<AppDispatch>()
  const siteId = useSiteId()
  const cart = useSelector(({ Shop }: RootState) => getOwn(Shop?.cart ?? {}, siteId)) ?? noCart
  /** An order is on its way: until its outcome is known, changes do nothing. */
  const isLocked = useSelector(({ Shop }: RootState) => Shop && isCartLocked(Shop, siteId)) ?? false
  const change = useCallback(
    (action: CartChange) => dispatch({ ...action, siteId }),
    [dispatch, siteId],
  )
  return { cart, isLocked, change }
}
