/*
 * Fetches the pickup times for the cart and looks for the chosen one among them. It changes
 * nothing in the store's cart itself; the caller acts on the notice.
 */
import type { AsyncAction } from '@/helpers/store/types'
import { getTimesRequest } from '../../helpers/cart/getTimesRequest'
import { isTimeOffered } from '../../helpers/cart/isTimeOffered'
import { CartNotice } from '../../types/CartNotice'
import { getPickupTimeSlots } from '../getPickupTimeSlots'
import type { CartCheck } from './CartCheck'

/** Asks whether somebody still has time at the chosen time. */
export const checkTime = (): AsyncAction<CartCheck> => async (dispatch, getState) => {
  const cart = getState().Order?.cart
  // Without a chosen slot there is nothing to lose, so no request is sent.
  if (!cart?.pickupInformation?.pickupTimeSlotId) return { ok: true }
  const { ok, responseStatus, responseData } = await dispatch(
    getPickupTimeSlots(getTimesRequest(cart)),
  )
  // A failed request gives no notice: the time is unknown, not taken.
  if (!ok || !responseData) return { ok: false, responseStatus }
  const isOffered = isTimeOffered(cart.pickupInformation, responseData.timeSlotsContent)
  return { ok: true, notice: isOffered ? undefined : CartNotice.TIME_TAKEN }
}
