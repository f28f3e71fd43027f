import type { AsyncAction } from '@/helpers/store/types'
import { getTimesRequest } from '../../helpers/cart/getTimesRequest'
import { isTimeOffered } from '../../helpers/cart/isTimeOffered'
import { CartNotice } from '../../types/CartNotice'
import { setPickupInformation } from '../cartActions'
import { getPickupTimeSlots } from '../getPickupTimeSlots'
import type { CartCheck } from './CartCheck'
import { checkMenu } from './checkMenu'

/** Asks whether somebody still has time at the chosen time. */
const checkTime = (): AsyncAction<CartCheck> => async (dispatch, getState) => {
  const cart = getState().Order?.cart
  const chosen = cart?.pickupInformation
  if (!cart || !chosen?.pickupTimeSlotId) return { ok: true }
  const { ok, responseStatus, responseData } = await dispatch(
    getPickupTimeSlots(getTimesRequest(cart)),
  )
  if (!ok || !responseData) return { ok: false, responseStatus }
  const { pickupTimeSlotId } = getState().Order?.cart?.pickupInformation ?? {}
  const isStillChosen = pickupTimeSlotId === chosen.pickupTimeSlotId
  if (!isStillChosen || isTimeOffered(chosen, responseData.timeSlotsContent)) return { ok: true }
  dispatch(setPickupInformation({ pickupTimeSlotId: null }))
  return { ok: true, notice: CartNotice.TIME_TAKEN }
}

/** Asks whether the cart can still be had as it is, and takes out of it what is gone. */
export const checkCart = (): AsyncAction<CartCheck> => async dispatch => {
  const menu = await dispatch(checkMenu())
  return menu.notice || !menu.ok ? menu : dispatch(checkTime())
}
