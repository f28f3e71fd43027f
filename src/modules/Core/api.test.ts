/*
 * Checks the small lookups of Core against a store whose Core part is filled by hand. The tests
 * replace that part through `setCore` and then call the functions without handing them any state,
 * since these read the store themselves. What is compared is therefore the whole way from stored
 * site and services to the answer.
 */
import { beforeEach, expect, test } from 'vitest'
import { moduleManager } from '@/helpers/modules/moduleManager'
import { configureStore, store } from '@/helpers/store/store'
import { checkIfServiceAvailable } from './api/checkIfServiceAvailable'
import { createPriceFormatter } from './api/createPriceFormatter'
import { getContentPageIdByNavItemName } from './api/getContentPageIdByNavItemName'
import { getSetupOptions } from './api/getSetupOptions'
import { signInForTest } from './helpers/signInForTest'
import { defaultState } from './reducers/defaultState'
import type { CoreState } from './types/CoreState'

beforeEach(signInForTest)

/**
 * Starts from `defaultState`, not from the current Core, so nothing set by an earlier call
 * remains; the other parts of the state are carried over as they are.
 */
const setCore = (changes: Partial<CoreState>) =>
  configureStore({ ...store.getState(), Core: { ...defaultState, ...changes } })

// All rows write 3.5. French puts a no-break space before the sign, yen are expected with two
// decimals too, and a site without a currency gets no formatter, so `?.` yields undefined.
test.for([
  ['fr-FR', 'EUR', '3,50\u00a0€'],
  ['en-US', 'JPY', '¥3.50'],
  ['keys', 'EUR', '€3.50'],
  ['en-US', undefined, undefined],
] as const)('writes prices in %s and %s', ([code, isoCode, price]) => {
  // Comes before `setCore`, which passes on the state as it stands at that moment.
  store.dispatch({ type: 'APPLY_LANGUAGE', code })
  const currency = isoCode ? { isoCode } : undefined
  setCore({ context: { site: { id: 'campus', name: 'Campus', currency }, theme: null } })
  expect(createPriceFormatter()?.format(3.5)).toBe(price)
})

test('finds what the site offers, by service or by the module that serves it', () => {
  const navigation = { name: 'Parking', isEnabled: true, orderIndex: 1 }
  const setupOptions = [{ name: 'FoodFeedback', code: 'FoodFeedback', value: 'true' }]
  setCore({
    services: {
      list: [
        { id: '1', name: 'Review', navigation, setupOptions },
        { id: '2', name: 'ContentPage', navigation, contentPageId: 'page' },
      ],
    },
  })
  moduleManager.activate({ id: 'Review', serviceType: 'Review', api: {} })
  // `toBe` asks for the very array of the store, not for an equal copy.
  expect(getSetupOptions('Review', 'serviceType')).toBe(setupOptions)
  expect(getSetupOptions('Review')).toEqual([])
  // Both services are called Parking in the navigation; the first is passed over because it is no
  // content page.
  expect(getContentPageIdByNavItemName('Parking')).toBe('page')
  expect(checkIfServiceAvailable('review')).toBe(true)
  // Whole names are compared: the setup option FoodFeedback does not make a service called
  // Feedback.
  expect(checkIfServiceAvailable('Feedback')).toBe(false)
})
