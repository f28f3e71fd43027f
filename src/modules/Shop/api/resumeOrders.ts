import { restoreSlice } from '@/helpers/persistence/restoreSlice'
import { store } from '@/helpers/store/store'
import { settleOrders } from '../actions/checkout'
import { shopReducer } from '../reducers/shopReducer'
import { keptFields } from '../types/keptFields'

/** Finds out what has become of the orders that the user has left, whatever page is open. */
export default async (contactId?: string) => {
  await restoreSlice('Shop', shopReducer, keptFields, contactId)
  await store.dispatch(settleOrders())
}
