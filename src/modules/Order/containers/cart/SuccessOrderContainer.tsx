/*
 * Shows the last order from the store with its facility's name and its own currency, or leads home
 * if there is none.
 */
import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { Redirect } from 'wouter'
import { useCurrency } from '@/helpers/core/useCurrency'
import { homePath } from '@/helpers/navigation/homePath'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { setTable } from '../../api/setTable'
import { SuccessOrder } from '../../components/OrderResult/SuccessOrder'
import type { FacilitiesProps } from '../FacilitiesProps'

export const SuccessOrderContainer = ({ facilities }: FacilitiesProps) => {
  const dispatch = useDispatch<AppDispatch>()
  const order = useSelector(({ Order }: RootState) => Order?.lastOrder)
  const ownCurrency = useCurrency()
  // Hooks must stay above the early return. The tests expect a table that was set between an
  // order's leaving and its confirmation to outlast this call.
  useEffect(() => {
    if (order) dispatch(setTable())
  }, [dispatch, order])

  // With `replace`, going back doesn't land here again.
  if (!order) return <Redirect to={homePath} replace />
  const facility = facilities.find(({ id }) => id === order.facilityId)
  // Whoever pays online may be at another site by the time they come back.
  const currency = order.currency ?? ownCurrency
  return <SuccessOrder order={order} facilityName={facility?.title} currency={currency} />
}
