import { useSelector } from 'react-redux'
import type { RootState } from '@/helpers/store/types'
import { findSentOrder } from '../helpers/findSentOrder'
import type { SubCartAddress } from '../types/ShopCart'

/** What may have become by now of all that the cart has of a menu. */
export const useSentOrder = (address?: SubCartAddress) =>
  useSelector(({ Shop }: RootState) => address && findSentOrder(Shop, address))
