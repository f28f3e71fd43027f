import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { useToday } from '@/helpers/dates/useToday'
import type { AppDispatch, RootState } from '@/helpers/store/types'

/** A cart ends with its day: left there, it would keep the dishes of the next one out. */
export const usePastCart = () => {
  const dispatch = useDispatch<AppDispatch>()
  const today = useToday()
  const isPast = useSelector(
    ({ Order }: RootState) => Order?.cart !== undefined && Order.cart.date < today,
  )
  useEffect(() => {
    if (isPast) dispatch({ type: 'CART_EXPIRED' })
  }, [dispatch, isPast])
  return isPast
}
