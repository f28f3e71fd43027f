/*
 * Checks which carts the cart button counts: those of the current site and of today. Each case
 * sets up a store of its own, adds a cart where there is one, and reads the count through `api`.
 */
import { expect, test } from 'vitest'
import { nobody, provideFakeCore } from '@/helpers/core/provideFakeCore'
import { formatDay } from '@/helpers/dates/formatDay'
import { getDayAfter } from '@/helpers/dates/getDayAfter'
import { configureStore, store } from '@/helpers/store/store'
import { initializeCard } from './actions/cartActions'
import { api } from './api'
import { orderReducer } from './reducers/orderReducer'
import type { OrderCartItem } from './types/OrderCart'

// Each row holds a name, the site of the cart, its day counted from today, and the expected count.
test.for([
  ['of this site, for today', 'campus', 0, 5],
  ['of another site', 'hospital', 0, undefined],
  ['of yesterday', 'campus', -1, undefined],
  // As during a change of sites.
  ['that is none', undefined, 0, undefined],
] as const)('a cart %s counts as %s', ([, siteId, days, itemsCount]) => {
  // The current site is the same even for the cart of another one, so that the two differ.
  const site = siteId ? { id: 'campus', name: 'Campus' } : null
  provideFakeCore({ coreReducer: (state = { ...nobody, context: { site, theme: null } }) => state })
  configureStore()
  // Before the reducer is injected there is no `Order` state, and the button must still have its
  // link.
  expect(api.getCartButtonInfo()).toEqual({ linkTo: '/order/cart', itemsCount: undefined })
  store.injectReducer('Order', orderReducer)
  if (siteId) {
    // Quantities are added up, not lines: 2 and 3 make 5.
    const lines = [2, 3].map(quantity => ({ id: `${quantity}`, quantity }) as OrderCartItem)
    store.dispatch(
      initializeCard({
        siteId,
        facilityId: 'ponton',
        menuId: 1,
        date: formatDay(getDayAfter(days)),
        moment: 'Lunch',
        submissionTrackingId: 'id',
        menuPortionItems: lines,
      }),
    )
  }
  expect(api.getCartButtonInfo().itemsCount).toBe(itemsCount)
})
