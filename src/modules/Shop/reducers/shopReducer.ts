/*
 * Holds the state of the shop and sends each action to what handles it: offerings, cart changes
 * and open orders go to functions of their own, while drafts, view counts and returned orders are
 * changed here. A draft takes two steps in a fixed order: posting stores it with its tracking id,
 * and the answer is then added to the draft of the same order. An answer that finds no such draft
 * changes nothing.
 */
import { getContent, isSameOrder } from '../helpers/getSubCarts'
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

/**
 * Keeps one draft for each order: the new one replaces the old and moves to the end.
 */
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
      // `content` is left out, so none is known until the answer comes. The last answer is carried
      // over, and with it the order id.
      return putDraft(state, { menuId, strDate, submissionTrackingId, answer: known?.answer })
    }
    case 'ORDER_DRAFT_PERSISTED': {
      const { answer, subCart } = action
      const draft = subCart && state.draftOrders.find(other => isSameOrder(other, subCart))
      if (!draft) return state
      const { orderId } = answer
      // Whoever goes back to a payment page that was left pays what the back end has taken last.
      const openOrders = state.openOrders?.map(order =>
        order.trackingId === draft.submissionTrackingId
          ? { ...order, orderId, answer, subCart }
          : order,
      )
      // The content comes from the cart that was sent with the post, not from the present one,
      // which may have changed meanwhile.
      return { ...putDraft(state, { ...draft, answer, content: getContent(subCart) }), openOrders }
    }
    case 'ORDER_LEFT':
    case 'ORDER_HEARD_OF':
    case 'CART_RENEWED':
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
      // Answers and tracking ids outlive this; only the content of the drafts goes.
      return forgetPrices(cartReducer(state, action))
    default:
      // Only what other modules tell may come here.
      action satisfies never
      return state
  }
}
