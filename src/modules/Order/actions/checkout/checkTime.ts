import type { AsyncAction } from '@/helpers/store/types'
import { getTimesRequest } from '../../helpers/cart/getTimesRequest'
import { isTimeOffered } from '../../helpers/cart/isTimeOffered'
import { CartNotice } from '../../types/CartNotice'
import { setPickupInformation } from '../cartActions'
import { getPickupTimeSlots } from '../getPickupTimeSlots'

/** Looks whether somebody still has time at the chosen time. Otherwise another one has to be chosen. */
export const checkTime = (): AsyncAction<CartNotice | undefined> => async (dispatch, getState) => {
  const cart = getState().Order?.cart
  if (!cart?.pickupInformation?.pickupTimeSlotId) return
  const { ok, responseData } = await dispatch(getPickupTimeSlots(getTimesRequest(cart)))
  if (!ok || !responseData) return
  if (isTimeOffered(cart.pickupInformation, responseData.timeSlotsContent)) return
  dispatch(setPickupInformation({ pickupTimeSlotId: null }))
  return CartNotice.TIME_TAKEN
}
