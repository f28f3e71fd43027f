/*
 * Checks the price texts of portions, of dishes that can only be looked at, and of headings.
 * Amounts go through the real getPrice, so the expected texts depend on the language and currency
 * given.
 */
import { expect, test } from 'vitest'
import { getPrice } from '@/helpers/prices/getPrice'
import { fakePortion } from '../types/fakePortion'
import type { OrderMenu } from '../types/OrderMenu'
import type { OrderMenuItem } from '../types/OrderMenuItem'
import { getFormattedPricesForViewable } from './getFormattedPricesForViewable'
import { getTitlePrice } from './getTitlePrice'
import { portionPrice } from './portionPrice'

/**
 * The other fields are left out because portionPrice reads nothing but the price of the dish.
 */
const item = { price: 10 } as OrderMenuItem

// Against a dish of 10, a portion of 12.5 gives +2.50 and one of 8 gives -2.00. The plus is added
// by portionPrice, while the minus comes with the formatted amount. A portion price of 0 gives no
// text, not a difference of -10.
test.for([
  ['the usual one', 10, true, 'en-US', ' ($10.00)'],
  ['a dearer one', 12.5, false, 'en-US', ' (+$2.50)'],
  ['a cheaper one', 8, false, 'en-US', ' (-$2.00)'],
  ['an equal one', 10, false, 'en-US', ' (+$0.00)'],
  ['one without a price', 0, false, 'en-US', ''],
  // Swedish writes another minus.
  ['a cheaper one in Sweden', 8, false, 'sv-SE', ' (−2,00\u00a0US$)'],
] as const)('%s says what it costs', ([, price, isDefault, languageCode, text]) => {
  expect(portionPrice(fakePortion({ price, isDefault }), item, languageCode, 'USD')).toBe(text)
})

test('without a valid currency there is no price, and nothing around it', () => {
  // An empty price text also drops the brackets and the sign.
  for (const currency of [undefined, '', 'EURO']) {
    expect(getPrice(3.7, 'en-US', currency)).toBe('')
    expect(portionPrice(fakePortion({ price: 12 }), item, 'en-US', currency)).toBe('')
  }
})

// "From" needs at least two prices, and the lowest counts: 5 out of 22 and 5. The dish's own 10 is
// used only when the list is empty.
test.for([
  [10, [22, 5], 'Ref: From $5.00'],
  [10, [22], '$22.00'],
  [10, [], '$10.00'],
  [0, [], ''],
] as const)('a dish of %s with the prices %j shows "%s"', ([price, values, text]) => {
  const viewablePrices = values.map(value => ({ name: '', value }))
  const shown = getFormattedPricesForViewable({
    price,
    viewablePrices,
    languageCode: 'en-US',
    currency: 'USD',
    // The label gives back its key, which is why "Ref: From" is in the expected text.
    label: key => key,
  })
  expect(shown).toBe(text)
})

test('a dish whose price nobody knows is not called free', () => {
  // The menu can't be ordered from and the dish lists no prices, so the portion decides.
  const dish = {
    menu: { isOrderable: false } as OrderMenu,
    menuItem: { price: 0, viewablePrices: [] as OrderMenuItem['viewablePrices'] } as OrderMenuItem,
    languageCode: 'en-US',
    currency: 'USD',
  }
  expect(getTitlePrice({ ...dish, portion: fakePortion({ price: 0 }) })).toBe('')
  expect(getTitlePrice({ ...dish, portion: fakePortion({ price: 7 }) })).toBe('$7.00')
})
