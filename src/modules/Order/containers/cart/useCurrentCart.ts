import { useSelector } from 'react-redux'
import type { RootState } from '@/helpers/store/types'
import { isCartCurrent } from '../../helpers/cart/isCartCurrent'

/** The cart, as long as it can be ordered where the user is. */
export const useCurrentCart = () =>
  useSelector(({ Core, Order }: RootState) =>
    Order?.cart && isCartCurrent(Order.cart, Core.context.site?.id) ? Order.cart : undefined,
  )
