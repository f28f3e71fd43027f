import type { OrderCart, OrderCartItem, PickupInformation, Submission } from '../types/OrderCart'
import type { FulfillmentType } from '../types/OrderMenu'
import type { PaymentModality } from '../types/PaymentModality'
import { kept } from './kept'

/** Begins a cart, with its first line in it. */
export const initializeCard = (cart: OrderCart) => kept({ type: 'CART_INITIALIZED', cart })

export const addItemToCart = (menuItem: OrderCartItem) =>
  kept({ type: 'CART_ITEM_ADDED', menuItem })

export const updateItemInCart = (menuItem: OrderCartItem) =>
  kept({ type: 'CART_ITEM_UPDATED', menuItem })

export const increaseCartItemQuantity = (menuItemId: string) =>
  kept({ type: 'CART_ITEM_QUANTITY_INCREASED', menuItemId })

export const decreaseCartItemQuantity = (menuItemId: string) =>
  kept({ type: 'CART_ITEM_QUANTITY_DECREASED', menuItemId })

export const removeItemsFromCart = (menuItemsIds: string[]) =>
  kept({ type: 'CART_ITEMS_REMOVED', menuItemsIds })

export const cleanCart = () => kept({ type: 'CART_CLEANED' })

export const mergeDuplicates = () => kept({ type: 'CART_DUPLICATES_MERGED' })

/** Begins a try to order the cart, or ends it without one. */
export const setSubmission = (submission?: Submission) =>
  kept({ type: 'CART_SUBMISSION_CHANGED', submission })

export const setPickupInformation = (pickupInformation: PickupInformation) =>
  kept({ type: 'SET_PICKUP_INFORMATION', pickupInformation })

export const setFulfillmentType = (fulfillmentType: FulfillmentType, table?: string) =>
  kept({ type: 'FULFILLMENT_TYPE_SET', fulfillmentType, table })

export const choosePayment = (paymentMethod: PaymentModality) =>
  kept({ type: 'PAYMENT_CHOSEN', paymentMethod })
