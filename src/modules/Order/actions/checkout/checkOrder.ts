/*
 * Runs the last checks in a fixed order: the cart's own day and site, then menu and time through
 * checkCart, then the terms of sale, and for ScanAndGo the first free time slot. An earlier
 * obstacle ends the run, so the later requests are not sent.
 */
import { legalDocTypeNamesToCodeMap } from '@/helpers/legal/legalDocType'
import type { AsyncAction } from '@/helpers/store/types'
import { acknowledgeLegalDoc } from '@/modules/Core/api/acknowledgeLegalDoc'
import { isCartCurrent } from '../../helpers/cart/isCartCurrent'
import { CartNotice } from '../../types/CartNotice'
import { DeliveryOptionType } from '../../types/DeliveryOptionType'
import { getFirstAvailableTimeSlot } from '../getFirstAvailableTimeSlot'
import type { CartCheck } from './CartCheck'
import { checkCart } from './checkCart'

/** Checks a last time that the cart can be had, and notes what was agreed to. */
export const checkOrder = (): AsyncAction<CartCheck> => async (dispatch, getState) => {
  const { access, context } = getState().Core
  const cart = getState().Order?.cart
  // `ok` stays true here, because closed is a definite result and not a failed request.
  const closed = { ok: true, notice: CartNotice.CLOSED }
  // The page may have been open since yesterday.
  if (!cart || !isCartCurrent(cart, context.site?.id)) return closed
  const check = await dispatch(checkCart())
  // Must come before the terms are acknowledged, so that nothing is noted for a cart that can't be
  // had.
  if (check.notice || !check.ok) return check

  const documentId = access.termsOfSaleToAcknowledge
  const documentTypeCode = legalDocTypeNamesToCodeMap.terms_of_sales
  if (documentId) await dispatch(acknowledgeLegalDoc({ documentId, documentTypeCode }))

  const { siteId, menuId, submissionTrackingId: trackingId, selectedFulfillmentType: type } = cart
  if (type?.type !== DeliveryOptionType.ScanAndGo) return check
  const deliveryOptionId = type.id
  await dispatch(getFirstAvailableTimeSlot({ menuId, siteId, deliveryOptionId, trackingId }))
  // Reads the store again, since `cart` was taken before the requests and doesn't show what they
  // changed. Only an explicit false closes; undefined lets the order through.
  return getState().Order?.cart?.orderingEnabled === false ? closed : check
}
