import { store } from '@/helpers/store/store'
import type { SubCartAddress } from '../types/ShopCart'
import { isSameOrder } from './getSubCarts'

/** What the back end has of an order so far. */
export const findDraft = (address: SubCartAddress) =>
  store.getState().Shop?.draftOrders.find(draft => isSameOrder(draft, address))
