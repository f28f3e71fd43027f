import type { AppAction } from '@/helpers/store/types'
import { persistLocally } from '../config'
import type { OrderCart, OrderCartItem, PickupInformation, Submission } from '../types/OrderCart'
import type { FulfillmentType } from '../types/OrderMenu'

/** Begins a cart, with its first line in it. */
export const initializeCard = (cart: OrderCart): AppAction => ({
  type: 'CART_INITIALIZED',
  cart,
  persistLocally,
})

export const addItemToCart = (menuItem: OrderCartItem): AppAction => ({
  type: 'CART_ITEM_ADDED',
  menuItem,
  persistLocally,
})

export const updateItemInCart = (menuItem: OrderCartItem): AppAction => ({
  type: 'CART_ITEM_UPDATED',
  menuItem,
  persistLocally,
})

export const increaseCartItemQuantity = (menuItemId: string): AppAction => ({
  type: 'CART_ITEM_QUANTITY_INCREASED',
  menuItemId,
  persistLocally,
})

export const decreaseCartItemQuantity = (menuItemId: string): AppAction => ({
  type: 'CART_ITEM_QUANTITY_DECREASED',
  menuItemId,
  persistLocally,
})

export const removeItemsFromCart = (menuItemsIds: string[]): AppAction => ({
  type: 'CART_ITEMS_REMOVED',
  menuItemsIds,
  persistLocally,
})

export const cleanCart = (): AppAction => ({ type: 'CART_CLEANED', persistLocally })

export const mergeDuplicates = (): AppAction => ({ type: 'CART_DUPLICATES_MERGED', persistLocally })

/** Begins a try to order the cart, or ends it without one. */
export const setSubmission = (submission?: Submission): AppAction => ({
  type: 'CART_SUBMISSION_CHANGED',
  submission,
  persistLocally,
})

export const setPickupInformation = (pickupInformation: PickupInformation): AppAction => ({
  type: 'SET_PICKUP_INFORMATION',
  pickupInformation,
  persistLocally,
})

export const setFulfillmentType = (fulfillmentType: FulfillmentType): AppAction => ({
  type: 'FULFILLMENT_TYPE_SET',
  fulfillmentType,
  persistLocally,
})
