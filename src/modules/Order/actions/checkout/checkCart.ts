import type { AsyncAction } from '@/helpers/store/types'
import { CartNotice } from '../../types/CartNotice'
import { setPickupInformation } from '../cartActions'
import type { CartCheck } from './CartCheck'
import { checkMenu } from './checkMenu'
import { checkTime } from './checkTime'

/** Asks whether the cart can still be had as it is, and takes out of it what is gone. */
export const checkCart = (): AsyncAction<CartCheck> => async dispatch => {
  const menu = await dispatch(checkMenu())
  if (menu.soldOut) dispatch({ type: 'CART_ITEMS_SOLD_OUT', menuItemsIds: menu.soldOut })
  if (!menu.ok || menu.notice) return menu
  const time = await dispatch(checkTime())
  if (time.notice === CartNotice.TIME_TAKEN) {
    dispatch(setPickupInformation({ pickupTimeSlotId: null }))
  }
  return time
}
