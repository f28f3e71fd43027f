import { ownState } from '@/helpers/persistence/ownState'
import { restoreSlice } from '@/helpers/persistence/restoreSlice'
import { checkout } from '../actions/checkout/checkout'
import { orderReducer } from '../reducers/orderReducer'
import { keptFields } from '../types/keptFields'

/** Finds out what has become of the orders that the user has left, whatever page is open. */
export default async (contactId?: string) => {
  await restoreSlice('Order', orderReducer, keptFields, contactId)
  await ownState.untilKnown('Order')
  checkout.follow()
}
