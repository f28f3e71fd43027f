import { store } from '@/helpers/store/store'
import { DeliveryOptionType } from '../../types/DeliveryOptionType'
import { getCartContent } from './getCartContent'

/** What somebody orders who sees the cart as it is now. The time for things on a shelf comes by itself. */
export const getAgreedContent = () => {
  const cart = store.getState().Order?.cart
  const isOnShelf = cart?.selectedFulfillmentType?.type === DeliveryOptionType.ScanAndGo
  return cart && getCartContent(isOnShelf ? { ...cart, pickupInformation: undefined } : cart)
}
