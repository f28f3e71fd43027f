import { useSelector } from 'react-redux'
import type { RootState } from '@/helpers/store/types'
import { getSentOrder } from '../../helpers/cart/getSentOrder'

/** What the cart may have become by now. */
export const useSentOrder = () => useSelector(({ Order }: RootState) => getSentOrder(Order))
