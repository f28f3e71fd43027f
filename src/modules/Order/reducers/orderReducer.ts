/*
 * Holds the state of the order module and decides who handles an action. Menus, the table, drafts
 * and fetched lists are dealt with here or by a helper, orders that were sent go to the reducer
 * for open orders, and whatever is left falls through to the cart. As other actions of the app
 * come by that way as well, the cart reducer has to return the same state for those it does not
 * know.
 */
import type { OrderAction } from '../types/OrderAction'
import type { OrderState } from '../types/OrderState'
import { cartReducer } from './cartReducer'
import { openOrdersReducer } from './openOrdersReducer'
import { renewCart } from './renewCart'
import { takeInMenus } from './takeInMenus'

const initialState: OrderState = {
  menus: [],
  menuReadings: [],
  allergens: {},
  hasSiteChanged: false,
}

export const orderReducer = (
  state = initialState,
  action: OrderAction | { type: 'LOGGED_IN' },
): OrderState => {
  switch (action.type) {
    case 'FACILITY_MENUS_FETCHING_FINISHED': {
      const { siteId, date, menuType, menus } = action
      return takeInMenus(state, { siteId, date, menuType, menus })
    }
    case 'MENUS_OUTDATED': {
      // The menus themselves stay; only the record of when they were read goes. Readings are
      // matched by text, so another day with the very same text loses its reading, too.
      const outdated = state.menus
        .filter(({ siteId, date }) => siteId === action.siteId && date === action.date)
        .map(({ menus }) => menus)
      const menuReadings = state.menuReadings.filter(({ menus }) => !outdated.includes(menus))
      return { ...state, menuReadings }
    }
    case 'FETCHED_ALLERGENS':
      return { ...state, allergens: { ...state.allergens, [action.siteId]: action.allergens } }
    case 'CART_NOTICE_CHANGED':
      return { ...state, notice: action.notice }
    case 'SITE_CHANGED':
      return { ...state, hasSiteChanged: true }
    case 'SITE_CHANGE_MODAL_CLOSED':
      return { ...state, hasSiteChanged: false }
    case 'TABLE_SET': {
      // Both fields are written each time: a table set without a facility clears the former one,
      // and no table means no time of scanning.
      const { tableNumber, facilityId: tableFacilityId } = action
      const tableQRScanTime = tableNumber ? Date.now() : undefined
      return { ...state, tableNumber, tableFacilityId, tableQRScanTime }
    }
    case 'ORDER_DRAFT_PERSISTED': {
      const { orderDraft, trackingId, cart } = action
      // The cart may have been emptied, and another one begun, since it was sent.
      const isCurrent = orderDraft && trackingId === state.cart?.submissionTrackingId
      const next = isCurrent ? { ...state, draft: orderDraft } : state
      // Only an answer that brings the cart it was made of may change an open order, as draft and
      // dishes have to match.
      if (!cart) return next
      // Whoever goes back to a payment page that was left pays what the back end has taken last.
      const openOrders = state.openOrders?.map(order =>
        order.trackingId === trackingId
          ? { ...order, orderId: orderDraft.orderId, draft: orderDraft, cart }
          : order,
      )
      return { ...next, openOrders }
    }
    case 'ORDER_LEFT':
    case 'ORDER_HEARD_OF':
    case 'CART_RENEWED':
      return openOrdersReducer(state, action)
    case 'LOGGED_IN':
      // A guest's cart stays when they get an account, but the back end has priced it for the guest.
      return renewCart(state)
    case 'ORDER_HISTORY_FETCHED':
      return { ...state, orderHistory: { siteId: action.siteId, orders: action.orders } }
    case 'ORDER_DETAILS_FETCHED':
      return { ...state, orderDetails: action.order }
    case 'PENDING_ORDERS_FETCHED':
      return { ...state, pendingOrders: { facilityId: action.facilityId, orders: action.orders } }
    case 'CHECK_IN_AT_TABLE_FINISHED': {
      const { pendingOrders } = state
      const { orderId, tableNumber } = action
      const checkIn = { tableNumber, isCheckedIn: true }
      // The order number is converted because the comparison is strict. Without a list that was
      // fetched before, the state stays as it is.
      const orders = pendingOrders?.orders.map(order =>
        Number(order.orderNumber) === orderId ? { ...order, ...checkIn } : order,
      )
      return pendingOrders && orders
        ? { ...state, pendingOrders: { ...pendingOrders, orders } }
        : state
    }
    default:
      return cartReducer(state, action)
  }
}
