import { useSelector } from 'react-redux'
import type { RootState } from '@/helpers/store/types'
import { FailOrder } from '../../components/OrderResult/FailOrder'

export const FailOrderContainer = () => (
  <FailOrder facilityId={useSelector(({ Order }: RootState) => Order?.cart?.facilityId)} />
)
