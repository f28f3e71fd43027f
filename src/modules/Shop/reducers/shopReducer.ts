import { isSameOrder } from '../helpers/getSubCarts'
import type { ShopAction } from '../types/ShopAction'
import type { ShopDraftOrder } from '../types/ShopDraftOrder'
import type { ShopState } from '../types/ShopState'
import { cartReducer } from './cartReducer'
import { openOrdersReducer } from './openOrdersReducer'
import { takeOffering } from './takeOffering'

const initialState: ShopState = {
  menus: [],
  facilityViews: {},
  cart: {},
  draftOrders: [],
  orders: {},
}

/** Whoever opens the cart has it priced anew: since the last time, something may cost more. */
const forgetPrices = (state: ShopState): ShopState => ({
  ...state,
  draftOrders: state.draftOrders.map(({ content: _, ...draft }) => draft),
})

const putDraft = (state: ShopState, draft: ShopDraftOrder): ShopState => ({
  ...state,
  draftOrders: [...state.draftOrders.filter(other => !isSameOrder(other, draft)), draft],
})

export const shopReducer = (state = initialState, action: ShopAction): ShopState => {
  switch (action.type) {
    case 'PRODUCTS_SUCCESS_ALL':
      return takeOffering(state, action)
    case 'OFFERING_VIEWED': {
      const { facilityId, val } = action
      const views = (state.facilityViews[facilityId] ?? 0) + val
      return { ...state, facilityViews: { ...state.facilityViews, [facilityId]: views } }
    }
    case 'ORDER_DRAFT_POSTING': {
      const { menuId, strDate, submissionTrackingId } = action
      const known = state.draftOrders.find(draft => isSameOrder(draft, action))
      return putDraft(state, { menuId, strDate, submissionTrackingId, answer: known?.answer })
    }
    case 'ORDER_DRAFT_PERSISTED': {
      const { answer, content } = action
      const draft = state.draftOrders.find(other => isSameOrder(other, action))
      if (!draft) return state
      const { orderId } = answer
      // Whoever pays an order that was left pays what the back end has taken last.
      const openOrders = state.openOrders?.map(order =>
        order.trackingId === draft.submissionTrackingId
          ? { ...order, orderId, answer, content }
          : order,
      )
      return { ...putDraft(state, { ...draft, answer, content }), openOrders }
    }
    case 'REMOVE_DRAFT_ORDER':
      return {
        ...state,
        draftOrders: state.draftOrders.filter(draft => !isSameOrder(draft, action)),
      }
    case 'SHOP_ORDER_CHANGED':
    case 'SHOP_ORDER_ENDED':
      return openOrdersReducer(state, action)
    case 'ORDERS_RETURNED':
      return { ...state, orders: { ...state.orders, [action.siteId]: action.orders } }
    case 'CART_ADD_ITEM':
    case 'CART_ITEM_CHANGE_QTY':
    case 'CART_ITEM_REPLACE':
    case 'CART_ITEM_REMOVE':
    case 'CART_CLEAR':
    case 'PICKUP_OPTION_SET':
      return cartReducer(state, action)
    case 'CART_CLEAN':
      return forgetPrices(cartReducer(state, action))
    default:
      // Only what other modules tell may come here.
      action satisfies never
      return state
  }
}
