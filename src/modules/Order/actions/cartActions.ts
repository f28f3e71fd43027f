/*
 * Builds the plain action objects that change the cart. No function here reads the store or calls
 * the back end, so nothing happens until the result is dispatched. Lines are addressed in two
 * ways: adding and updating take the whole line, while changing a quantity or removing takes ids.
 */
import type { AppAction } from '@/helpers/store/types'
import type { OrderCart, OrderCartItem, PickupInformation } from '../types/OrderCart'
import type { FulfillmentType } from '../types/OrderMenu'
import type { PaymentModality } from '../types/PaymentModality'

/** Begins a cart, with its first line in it. */
export const initializeCard = (cart: OrderCart): AppAction => ({ type: 'CART_INITIALIZED', cart })

export const addItemToCart = (menuItem: OrderCartItem): AppAction => ({
  type: 'CART_ITEM_ADDED',
  menuItem,
})

export const updateItemInCart = (menuItem: OrderCartItem): AppAction => ({
  type: 'CART_ITEM_UPDATED',
  menuItem,
})

export const increaseCartItemQuantity = (menuItemId: string): AppAction => ({
  type: 'CART_ITEM_QUANTITY_INCREASED',
  menuItemId,
})

export const decreaseCartItemQuantity = (menuItemId: string): AppAction => ({
  type: 'CART_ITEM_QUANTITY_DECREASED',
  menuItemId,
})

/**
 * Takes a list, so that checkMenu can remove whatever is sold out with a single dispatch.
 */
export const removeItemsFromCart = (menuItemsIds: string[]): AppAction => ({
  type: 'CART_ITEMS_REMOVED',
  menuItemsIds,
})

export const cleanCart = (): AppAction => ({ type: 'CART_CLEANED' })

export const mergeDuplicates = (): AppAction => ({ type: 'CART_DUPLICATES_MERGED' })

/**
 * A part of the information is enough: checkCart passes only `pickupTimeSlotId: null` when the
 * chosen time is taken.
 */
export const setPickupInformation = (pickupInformation: PickupInformation): AppAction => ({
  type: 'SET_PICKUP_INFORMATION',
  pickupInformation,
})

/**
 * Without a table, the action still has the key `table`, with undefined as its value.
 */
export const setFulfillmentType = (
  fulfillmentType: FulfillmentType,
  table?: string,
): AppAction => ({
  type: 'FULFILLMENT_TYPE_SET',
  fulfillmentType,
  table,
})

export const choosePayment = (paymentMethod: PaymentModality): AppAction => ({
  type: 'PAYMENT_CHOSEN',
  paymentMethod,
})
