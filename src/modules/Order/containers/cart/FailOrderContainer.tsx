import { useSelector } from 'react-redux'
import { Redirect } from 'wouter'
import type { RootState } from '@/helpers/store/types'
import { FailOrder } from '../../components/OrderResult/FailOrder'
import { pagePaths } from '../../config'

export const FailOrderContainer = () => {
  const cart = useSelector(({ Order }: RootState) => Order?.cart)
  // The next try went through: whoever goes back past it must not take that for a failure.
  if (!cart) return <Redirect to={pagePaths.Cart} replace />
  return <FailOrder facilityId={cart.facilityId} />
}
