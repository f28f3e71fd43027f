import { ownState } from '@/helpers/persistence/ownState'
import { restoreSlice } from '@/helpers/persistence/restoreSlice'
import { checkout } from '../actions/checkout'
import { shopReducer } from '../reducers/shopReducer'
import { keptFields } from '../types/keptFields'

/** Finds out what has become of the orders that the user has left, whatever page is open. */
export default async (contactId?: string) => {
  await restoreSlice('Shop', shopReducer, keptFields, contactId)
  await ownState.untilKnown('Shop')
  checkout.follow()
}
