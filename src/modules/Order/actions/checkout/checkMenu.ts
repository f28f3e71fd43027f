/*
 * Compares the cart with a freshly fetched menu and gives back the first obstacle it finds:
 * closed, then sold out, then a lost option. `ok: false` means that there is no cart or that the
 * menus could not be fetched, so nothing is known.
 */
import type { AsyncAction } from '@/helpers/store/types'
import { getUnavailableCartItemId } from '../../helpers/cart/getUnavailableCartItemId'
import { hasLostOption } from '../../helpers/cart/hasLostOption'
import { readMenus } from '../../helpers/readMenus'
import { CartNotice } from '../../types/CartNotice'
import { removeItemsFromCart } from '../cartActions'
import { checkCutOffDate } from '../checkCutOffDate'
import { getMenus } from '../getMenus'
import type { CartCheck } from './CartCheck'

/** Asks the restaurant anew what it offers. What is sold out leaves the cart. */
export const checkMenu = (): AsyncAction<CartCheck> => async (dispatch, getState) => {
  const cart = getState().Order?.cart
  if (!cart) return { ok: false }
  const { siteId, facilityId, menuId, date, menuPortionItems } = cart
  // A cached menu could still list what has sold out since, hence `useCache: false`.
  const { ok, responseStatus, responseData } = await dispatch(
    getMenus({ siteId, date, useCache: false }),
  )
  if (!ok) return { ok: false, responseStatus }
  // The id alone is not enough: the menu must also belong to the cart's facility.
  const menu = readMenus(responseData ?? '[]').find(
    ({ id, ...other }) => id === menuId && other.facilityId === facilityId,
  )
  const cutOff = await dispatch(
    checkCutOffDate({ siteId, menuId, facilityId, orderPickupDate: date }),
  )
  // Only a successful answer of false closes the menu. With the menu found and the cut-off request
  // failed, the check goes on.
  if (!menu || (cutOff.ok && cutOff.responseData?.isOrderingPossible === false)) {
    return { ok: true, notice: CartNotice.CLOSED }
  }
  const soldOut = getUnavailableCartItemId(cart, menu)
  // Returns before options are looked at, so a lost option in the remaining lines shows up only at
  // the next check.
  if (soldOut.length > 0) {
    dispatch(removeItemsFromCart(soldOut))
    return { ok: true, notice: CartNotice.SOLD_OUT }
  }
  const isOptionGone = menuPortionItems.some(line => hasLostOption(line, menu))
  return { ok: true, notice: isOptionGone ? CartNotice.OPTION_GONE : undefined }
}
