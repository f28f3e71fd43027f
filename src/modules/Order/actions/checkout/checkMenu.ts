import type { AsyncAction } from '@/helpers/store/types'
import { getUnavailableCartItemId } from '../../helpers/cart/getUnavailableCartItemId'
import { getMenuType } from '../../helpers/getMenuType'
import { CartNotice } from '../../types/CartNotice'
import { ModuleContext } from '../../types/ModuleContext'
import { removeItemsFromCart, setSubmission } from '../cartActions'
import { getMenus } from '../getMenus'

interface MenuCheck {
  ok: boolean
  responseStatus?: number
  /** What is wrong with the cart, and is mended if that can be. */
  notice?: CartNotice
}

/** Asks the restaurant anew what it offers, and takes out of the cart what is gone. */
export const checkMenu = (): AsyncAction<MenuCheck> => async (dispatch, getState) => {
  const { Core, Order } = getState()
  const cart = Order?.cart
  if (!cart) return { ok: false }
  const { siteId, facilityId, menuId, date } = cart
  const menuType = getMenuType(Core.services.list, ModuleContext.ORDER)
  const { ok, responseStatus, responseData } = await dispatch(
    getMenus({ siteId, date, menuType, useCache: false }),
  )
  if (!ok) return { ok: false, responseStatus }
  const menu = responseData?.find(
    ({ id, ...other }) => id === menuId && other.facilityId === facilityId,
  )
  if (!menu) return { ok: true, notice: CartNotice.CLOSED }
  const unavailable = getUnavailableCartItemId(cart, menu)
  if (unavailable.length === 0) return { ok: true }
  dispatch(setSubmission())
  dispatch(removeItemsFromCart(unavailable))
  return { ok: true, notice: CartNotice.SOLD_OUT }
}
